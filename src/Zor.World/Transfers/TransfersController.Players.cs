namespace Zor.World;

/// <remarks>Information about single players.</remarks>
public partial class TransfersController
{
    /// <summary>The players for whom clubs have bid, even without success.</summary>
    public HashSet<int> TransfersInProgressList
    {
        get
        {
            HashSet<int> players = [];
            AddTransfersInProgress(players);
            return players;
        }
    }

    public void AddTransfersInProgress(HashSet<int> players)
    {
        TransferBidManager.AddTransfersInProgress(players);
        LoanManager.AddTransfersInProgress(players);
    }

    public static bool IsFreeAgent(int playerId) => GetInstance().UnattachedPlayerManager.IsFreeAgent(playerId);

    public bool PlayerOnBlackList(int playerId) => TransferBidManager.TransferBlackList.Contains(playerId);

    public bool IsEligibleForTransferBids(int playerId) =>
        !TransferBidManager.PlayerHasTransferBid(playerId) && !LoanManager.AnyBidsForPlayer(playerId);

    public bool CanMakeBidOrLoanBidForPlayer(int playerId, short clubIdFrom) =>
        !Game.playerData(playerId).PendingTransferExists
        && TransferBidManager.UnprocessedBid(playerId, clubIdFrom) == null
        && !LoanManager.AnyBidsForPlayer(playerId);

    public bool ClubSquadCapReached(short clubId) =>
        Game.clubData(clubId)!.squad.Count + TransferBidManager.UnprocessedBidCountFromClub(clubId) > PlayerSquad.SquadCap;

    public PendingTransfer? GetPendingTransfer(int playerId) => PendingTransferList.PendingTransfer(playerId);

    /// <summary>Notes that a club wants a player. Only a limited number of clubs is kept; then a new one replaces an early one.</summary>
    public void AddClubToPlayerInterestedList(int playerId, int clubId)
    {
        if (!PlayerDataClubsInterested.TryGetValue(playerId, out var clubs))
            PlayerDataClubsInterested.Add(playerId, clubs = []);
        if (clubs.Take(MaximumClubsInterestedInPlayer).Contains(clubId))
            return;
        if (clubs.Count - 1 <= MaximumClubsInterestedInPlayer)
            clubs.Add(clubId);
        else
            clubs[Game.GetInstance().Random.GetRand(4)] = clubId;
    }

    public void RemoveClubFromPlayerInterestedList(int playerId, int clubId)
    {
        if (PlayerDataClubsInterested.TryGetValue(playerId, out var clubs))
            clubs.Remove(clubId);
    }
}
