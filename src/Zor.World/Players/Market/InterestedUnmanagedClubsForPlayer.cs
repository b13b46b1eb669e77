namespace Zor.World;

/// <summary>Finds clubs that the user does not manage and that want a player, at most six.</summary>
public sealed class InterestedUnmanagedClubsForPlayer
{
    private const int MaxInterestedClubs = 6;
    private const int BigTransferMinPlayerScoreForClub = 45;
    private const int DaysBetweenPurchases = 21;
    private const int LowestTierOfBigTransfers = 3;
    private const int HighestTierAbroad = 7;

    /// <summary>By id. The stars of the year ask for them thousands of times a day.</summary>
    private Club[] allClubs = [];

    public List<Club> ClubsInterested { get; } = [];

    public PlayerData PlayerData { get; private set; } = new();

    private static Game Game => World.Game.GetInstance();

    private static TransfersController Market => TransfersController.GetInstance();

    /// <summary>Fills <see cref="ClubsInterested"/> in random order.</summary>
    public void Process(PlayerData playerData, int requiredBidAmount, bool runConcernChecks, List<short>? partnerClubs)
    {
        PlayerData = playerData;
        ClubsInterested.Clear();
        if (Candidates(partnerClubs) is not { } isCandidate)
            return;
        if (allClubs.Length != Game.g_ClubData.Count)
            allClubs = Game.g_ClubData.Values.OrderBy(club => club.ID).ToArray();
        var wish = new TierWish(playerData);
        // The first tier is that of no club.
        bool[] fits = Market.TransferTierList.list.Select((tier, place) => place != 0 && wish.Fits(tier)).ToArray();
        bool isWanted = playerData.PendingTransferExists || !Market.IsEligibleForTransferBids(playerData.Id);
        short user = World.Game.GetCurrentUserClubID();
        foreach (var club in allClubs)
            if (fits[club.transferTier]
                && club.ID != playerData.ClubId
                && club.ID != user
                && (requiredBidAmount <= 0 || club.TransferBudget >= requiredBidAmount)
                && isCandidate(club)
                && Market.ActiveClubList.Contains(club.ID)
                && (!isWanted || Market.CanMakeBidOrLoanBidForPlayer(playerData.Id, club.ID))
                && !(runConcernChecks && playerData.RunConcernChecks(club.ID)))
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
                || !club.WillBuyPlayers(Game.CurrentDate.AddDays(-DaysBetweenPurchases))
                || PlayerData.RatingForClub(club.ID) < BigTransferMinPlayerScoreForClub)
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

    /// <summary>Clubs that know him: those of his country or the partners given, and for some players those of the wide world, mostly these alone.</summary>
    private Predicate<Club>? Candidates(List<short>? partnerClubs)
    {
        var own = PlayerData.ClubData;
        Predicate<Club>? near = own != null ? club => club.AssociationID == own.AssociationID && HasLeague(club)
            : partnerClubs != null ? club => partnerClubs.Contains(club.ID)
            : null;
        if (PlayerData.WillMoveOverseas || PlayerData.IsSuitableBigPlayer)
        {
            bool onlyAbroad = Game.Random.GetRand(5) <= 2;
            int lowest = Math.Max(HighestTierAbroad, (int)(own?.transferTier ?? 0));
            return near == null ? null : club => club.transferTier <= lowest || !onlyAbroad && near(club);
        }
        // Home again, even to a league that nobody plays.
        return own != null && own.CountryDataID != PlayerData.CountryDataID
            ? club => near!(club) || club.AssociationID == PlayerData.CountryDataID && !HasLeague(club)
            : near;
    }

    private static bool HasLeague(Club club) => Game.g_LeagueData.ContainsKey(club.LeagueID);
}
