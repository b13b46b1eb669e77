namespace Zor.World;

/// <remarks>What is known about a player on the market.</remarks>
public partial class TransfersController
{
    /// <summary>The players for whom somebody has bid, whatever became of it, as they are now.</summary>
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

    /// <summary>The latest clubs that wanted a player. Once there are many, another one takes the place of an early one.</summary>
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
