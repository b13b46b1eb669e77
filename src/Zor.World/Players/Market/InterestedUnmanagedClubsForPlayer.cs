namespace Zor.World;

/// <summary>Finds clubs that the user does not manage and that want a player, at most six.</summary>
public sealed class InterestedUnmanagedClubsForPlayer
{
    private const int MaxInterestedClubs = 6;
    private const int BigTransferMinPlayerScoreForClub = 45;
    private const int DaysBetweenPurchases = 21;
    private const int LowestTierOfBigTransfers = 3;
    private const int HighestTierAbroad = 7;

    public List<Club> ClubsInterested { get; } = [];

    public PlayerData PlayerData { get; private set; } = new();

    private static Game Game => World.Game.GetInstance();

    private static TransfersController Market => TransfersController.GetInstance();

    /// <summary>Fills <see cref="ClubsInterested"/> in random order. The list of partner clubs is not changed.</summary>
    public void Process(PlayerData playerData, int requiredBidAmount, bool runConcernChecks, List<short>? partnerClubs)
    {
        PlayerData = playerData;
        ClubsInterested.Clear();
        if (Candidates(partnerClubs) is not { } candidates)
            return;
        var wish = new TierWish(playerData);
        foreach (short id in candidates.Order())
            if (World.Game.clubData(id) is { } club && Wants(club, wish, requiredBidAmount, runConcernChecks) && !ClubsInterested.Contains(club))
                ClubsInterested.Add(club);
        ClubsInterested.Shuffle();
        if (ClubsInterested.Count > MaxInterestedClubs)
            ClubsInterested.RemoveRange(MaxInterestedClubs, ClubsInterested.Count - MaxInterestedClubs);
    }

    /// <summary>Lets one of the interested clubs of the top tiers bid; tells whether a bid was placed.</summary>
    public bool TryTransferBigPlayer()
    {
        var own = PlayerData.ClubData;
        foreach (var club in ClubsInterested)
        {
            if (club.transferTier > LowestTierOfBigTransfers
                || PlayerData.RatingForClub(club.ID) < BigTransferMinPlayerScoreForClub
                || !club.WillBuyPlayers(Game.CurrentDate.AddDays(-DaysBetweenPurchases)))
                continue;
            if (own?.AssociationID == club.AssociationID && Game.Random.GetRand(100) < (PlayerData.Age >= 31 ? 4 : 3))
                continue;
            if (own == null || club.AreBitterRivals(own.ID))
                continue;
            if (!Market.TransferBidManager.PlaceTransferBid(club.ID, PlayerData, PlayerData.RequiredTransferBidAmount(true)))
                continue;
            club.LastTransferInDate = Game.CurrentDate;
            return true;
        }
        return false;
    }

    private List<short>? Candidates(List<short>? partnerClubs)
    {
        var own = PlayerData.ClubData;
        var candidates = own != null ? Association.GetClubList(own.AssociationID) : partnerClubs == null ? null : new List<short>(partnerClubs);
        if (PlayerData.WillMoveOverseas || PlayerData.IsSuitableBigPlayer)
        {
            bool onlyAbroad = Game.Random.GetRand(5) <= 2;
            if (candidates == null)
                return null;
            if (onlyAbroad)
                candidates.Clear();
            candidates.AddRange(ClubList.GetAllClubsTransferTier(Math.Max(HighestTierAbroad, (int)(own?.transferTier ?? 0))));
        }
        else if (own != null && own.CountryDataID != PlayerData.CountryDataID)
        {
            // Home again, even to a league that nobody plays.
            candidates?.AddRange(ClubList.GetAllUnPlayableClubsForAssoc(PlayerData.CountryDataID));
        }
        return candidates;
    }

    private bool Wants(Club club, TierWish wish, int requiredBidAmount, bool runConcernChecks) =>
        club.ID != PlayerData.ClubId
        && club.IsClubActive
        && !club.IsUserManaged
        && club.transferTier != 0
        && (requiredBidAmount <= 0 || club.TransferBudget >= requiredBidAmount)
        && wish.Fits(Market.TransferTierList.Tier(club.transferTier))
        && Market.CanMakeBidOrLoanBidForPlayer(PlayerData.Id, club.ID)
        && !(runConcernChecks && PlayerData.RunConcernChecks(club.ID));
}
