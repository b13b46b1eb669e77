namespace Zor.World;

/// <summary>Some months in which a club that has risen signs better players, or one that has fallen sells its best.</summary>
public sealed class ClubTransferTierBoost
{
    /// <summary>For how many months a club acts in this way at most.</summary>
    public const int ActivePeriod = 8;

    /// <summary>The chance, in percent, that the club acts on a day.</summary>
    public const int ChanceBoostAction = 92;

    private const int DaysBetweenSales = 10;
    private const int LeastImprovement = 5;
    private const int MostImprovement = 10;

    public ClubTransferTierBoost() { }

    public ClubTransferTierBoost(short clubId)
    {
        ClubId = clubId;
        TerminationDate = Game.GetInstance().CurrentDate.AddMonths(ActivePeriod);
    }

    public short ClubId { get; set; }

    public DateTime TerminationDate { get; set; }

    public int PlayersToSign { get; set; }

    public int PlayersToRelease { get; set; }

    public Club ClubData => Game.clubData(ClubId)!;

    /// <summary>
    /// A club sells only every few days. Otherwise the best players of all champions would be gone when a window is five days old.
    /// </summary>
    private bool IsDayOfSales => (Game.GetInstance().CurrentDate.DayOfYear + ClubId) % DaysBetweenSales == 0;

    private static TransfersController Market => TransfersController.GetInstance();

    /// <summary>
    /// Lets the club act for one day. True when nothing is left to do, or when the user has taken over the club and decides himself.
    /// </summary>
    public bool Process()
    {
        if (ClubData.IsUserManaged)
            return true;
        if (ClubData.squad.Count > 0 && ClubData.IsTransferWindowOpen)
        {
            if (PlayersToSign > 0 && Acts() && SignTopPlayer())
                PlayersToSign--;
            if (PlayersToRelease > 0 && IsDayOfSales && !ClubData.squad.IsSquadTooSmall && Acts() && SellTopPlayer())
                PlayersToRelease--;
        }
        return PlayersToSign == 0 && PlayersToRelease == 0 || Game.GetInstance().CurrentDate > TerminationDate;
    }

    /// <summary>
    /// Signs a player clearly better than the weakest of the first team, if one is for sale in the country or has no club.
    /// </summary>
    public bool SignTopPlayer()
    {
        var listed = Market.TransferListManager.TransferList;
        var free = Market.UnattachedPlayerManager.freeAgentManager.SuitablePlayersForClub(
            ClubData,
            PlayerPosition.GK | PlayerPosition.AnyOutField
        );
        // Finding the weakest player means picking a whole side, so first check that there is anybody to sign.
        return (free.Count > 0 || listed.List.Exists(IsAtClubOfCountry))
            && ClubData.squad.WeakestOfFirstTeam is { } weakest
            && (TrySignPlayerFromList(weakest, listed) || TrySignFreeAgent(weakest, free));
    }

    /// <summary>Sells the best player of the first team, unless another club is already bidding for him.</summary>
    public bool SellTopPlayer()
    {
        if (
            TeamPlayerStrengths.GetStrongestFirstTeamPlayer(ClubId)?.PlayerToReplace is not { } strongest
            || strongest.PendingTransferExists
            || Market.TransferBidManager.HasUnprocessedBid(strongest.Id)
        )
            return false;
        var buyers = strongest
            .GetInterestedUnmanagedClubsForPlayer(ClubId, null)
            .FindAll(club => club.CanAffordToBuyPlayer(strongest) && strongest.EarnsEnoughAt(club));
        if (buyers.Count == 0)
            return false;
        buyers.Shuffle();
        TransferPlayer(strongest, buyers[0]);
        return true;
    }

    private static bool Acts() => Game.GetInstance().Random.GetRand(100) < ChanceBoostAction;

    private bool IsAtClubOfCountry(int playerId) =>
        Game.playerData(playerId) is { HasClub: true } player && player.AssociationID == ClubData.AssociationID;

    private bool TrySignPlayerFromList(PlayerData weakest, PlayerIdList list)
    {
        int rating = weakest.CacheRating;
        var better = list.ForAssociationPositionRatingRange(
                ClubData.AssociationID,
                (PlayerPosition)weakest.PositionMask,
                (byte)(rating + LeastImprovement),
                (byte)(rating + MostImprovement),
                false
            )
            .ToList();
        better.Shuffle();
        if (better.Find(ClubData.CanAffordToBuyPlayer) is not { } player)
            return false;
        TransferPlayer(player, ClubData);
        return true;
    }

    private bool TrySignFreeAgent(PlayerData weakest, List<int> suitable)
    {
        int better = suitable.Find(id =>
            Game.playerData(id) is var player
            && player.PositionMask == weakest.PositionMask
            && player.CacheRating - weakest.CacheRating is >= LeastImprovement and <= MostImprovement
        );
        if (better == 0)
            return false;
        UnattachedPlayerManager.SignFreeAgentForClub(better, ClubData);
        return true;
    }

    private static void TransferPlayer(PlayerData player, Club buyer)
    {
        var move = new TransferBase
        {
            Type = eType.Transfer,
            PlayerId = player.Id,
            ClubBidFromId = buyer.ID,
            ClubBidToId = player.ClubId,
            Amount = TransfersController.RoundedBidAmount(player.RequiredTransferBidAmount(true)),
        };
        new TransferPlayer(move, player.GenerateNewContractForUnmanagedClub(buyer)).CompletePossibleUndisclosedDeal(true);
    }
}
