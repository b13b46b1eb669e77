using System.Runtime.InteropServices;

namespace Zor.World;

/// <summary>Finds clubs that the user does not manage and that want a player, at most six.</summary>
public sealed class InterestedUnmanagedClubsForPlayer
{
    private const int MaxInterestedClubs = 6;
    private const int BigTransferMinPlayerScoreForClub = 45;
    private const int LowestTierOfBigTransfers = 3;
    private const int HighestTierAbroad = 7;

    /// <summary>The ids of clubs within each reach. They are kept because thousands of searches a day need the same few lists.</summary>
    private readonly Dictionary<Reach, List<short>> clubsWithin = [];

    /// <summary>The tiers that look for a player, by his id. They are kept for an hour, since they do not change before.</summary>
    private readonly Dictionary<int, int> tiersFor = [];
    private DateTime hour;

    /// <summary>The ids of all clubs that want the player.</summary>
    private readonly List<short> order = [];

    /// <summary>The active clubs for which <see cref="clubsWithin"/> was filled.</summary>
    private List<Club> active = [];
    private readonly List<Seeker> seekers = [];

    /// <summary>Whether clubs are asked only when they bid what they think of him, and he of them. Of the thousands to whom a star is offered few do.</summary>
    public bool ThinksLater { get; init; }

    public List<Club> ClubsInterested { get; } = [];

    public PlayerData PlayerData { get; private set; } = new();

    private static Game Game => World.Game.GetInstance();

    private static TransfersController Market => TransfersController.GetInstance();

    /// <summary>Fills <see cref="ClubsInterested"/> in random order.</summary>
    public void Process(PlayerData playerData, int requiredBidAmount, bool runConcernChecks, List<short>? partnerClubs)
    {
        PlayerData = playerData;
        ClubsInterested.Clear();
        if (FindReach(partnerClubs) is not { } reach)
            return;
        order.Clear();
        order.AddRange(ClubsWithin(reach));
        order.Remove(playerData.ClubId);
        bool isWanted = playerData.PendingTransferExists || !Market.IsEligibleForTransferBids(playerData.Id);
        if (requiredBidAmount > 0 || isWanted || runConcernChecks)
            KeepWhoCanBid(requiredBidAmount, isWanted, runConcernChecks);
        order.Shuffle();
        var clubs = Game.g_ClubData;
        SoughtPlayer? sought = ThinksLater ? null : new SoughtPlayer(playerData);
        for (int i = 0; i < order.Count && ClubsInterested.Count < MaxInterestedClubs; i++)
            if (clubs[order[i]] is var club && sought?.IsThinkableFor(club) != false)
                ClubsInterested.Add(club);
    }

    /// <summary>Lets one of the interested clubs of the top tiers bid; false when none does.</summary>
    public bool TryTransferBigPlayer()
    {
        var own = PlayerData.ClubData;
        int? price = null;
        foreach (var club in ClubsInterested)
        {
            if (
                club.transferTier > LowestTierOfBigTransfers
                || !club.WillBuyPlayers(TransfersController.OneWeekAgo)
                || PlayerData.RatingForClub(club.ID) < BigTransferMinPlayerScoreForClub
            )
                continue;
            if (own?.AssociationID == club.AssociationID && Game.Random.GetRand(100) < (PlayerData.Age >= 31 ? 4 : 3))
                continue;
            if (own == null || club.AreBitterRivals(own.ID))
                continue;
            if (!Market.TransferBidManager.PlaceTransferBid(club.ID, PlayerData, price ??= PlayerData.RequiredTransferBidAmount(true)))
                continue;
            club.LastTransferInDate = Game.CurrentDate;
            return true;
        }
        return false;
    }

    private void KeepWhoCanBid(int requiredBidAmount, bool isWanted, bool runConcernChecks) =>
        order.RemoveAll(id =>
            requiredBidAmount > 0 && Game.g_ClubData[id].TransferBudget < requiredBidAmount
            || isWanted && !Market.CanMakeBidOrLoanBidForPlayer(PlayerData.Id, id)
            || runConcernChecks && PlayerData.RunConcernChecks(id)
        );

    private List<short> ClubsWithin(Reach reach)
    {
        if (active != Market.ActiveClubList)
        {
            active = Market.ActiveClubList;
            clubsWithin.Clear();
            seekers.Clear();
            foreach (var club in active)
                if (!club.IsUserManaged)
                    seekers.Add(new Seeker(club));
        }
        // If clubs abroad may come from any tier that looks for him, his own country makes no difference.
        if (reach.Tiers >> (reach.LowestTierAbroad + 1) == 0)
            reach = new Reach { Tiers = reach.Tiers, LowestTierAbroad = byte.MaxValue };
        if (!clubsWithin.TryGetValue(reach, out var clubs))
        {
            clubs = [];
            foreach (ref readonly var club in CollectionsMarshal.AsSpan(seekers))
                if (reach.Includes(club))
                    clubs.Add(club.Id);
            clubsWithin.Add(reach, clubs);
        }
        return clubs;
    }

    /// <summary>
    /// Where the player looks for a club: in his country, or among the partners given. Some players look all over the world, and mostly
    /// only there; players abroad also look at home, even in leagues that are not simulated.
    /// </summary>
    private Reach? FindReach(List<short>? partnerClubs)
    {
        var own = PlayerData.ClubData;
        var reach = new Reach
        {
            Tiers = Tiers(),
            Association = own?.AssociationID ?? 0,
            Partners = own == null ? partnerClubs : null,
        };
        if (PlayerData.WillMoveOverseas || PlayerData.IsSuitableBigPlayer)
        {
            if (Game.Random.GetRand(5) <= 2)
                reach = new Reach { Tiers = reach.Tiers };
            reach = reach with { LowestTierAbroad = Math.Max(HighestTierAbroad, (int)(own?.transferTier ?? 0)) };
        }
        else if (own != null && own.CountryDataID != PlayerData.CountryDataID)
        {
            reach = reach with { Home = PlayerData.CountryDataID };
        }
        return own == null && partnerClubs == null ? null : reach;
    }

    /// <summary>The transfer tiers that look for him, as one bit for each. Bit 0 stands for clubs without a tier.</summary>
    private int Tiers()
    {
        if (hour != Game.CurrentDate)
        {
            hour = Game.CurrentDate;
            tiersFor.Clear();
        }
        if (tiersFor.TryGetValue(PlayerData.Id, out int known))
            return known;
        var wish = new TierWish(PlayerData);
        var list = Market.TransferTierList.list;
        int tiers = 0;
        for (int place = 1; place < list.Count; place++)
            if (wish.Fits(list[place]))
                tiers |= 1 << place;
        tiersFor.Add(PlayerData.Id, tiers);
        return tiers;
    }

    /// <summary>What a reach asks of an active club, looked up once a day.</summary>
    private readonly struct Seeker(Club club)
    {
        public readonly short Id = club.ID;
        public readonly byte Tier = club.transferTier;
        public readonly bool IsPlayed = Game.g_LeagueData.ContainsKey(club.LeagueID);
        public readonly int Association = club.AssociationID;
    }

    /// <summary>Where a player looks for a club; 0 for nowhere.</summary>
    private readonly record struct Reach
    {
        public required int Tiers { get; init; }

        public int Association { get; init; }

        public List<short>? Partners { get; init; }

        public int LowestTierAbroad { get; init; }

        public int Home { get; init; }

        public bool Includes(in Seeker club) =>
            (Tiers & 1 << club.Tier) != 0
            && (
                club.Tier <= LowestTierAbroad
                || club.Association == (club.IsPlayed ? Association : Home)
                || Partners?.Contains(club.Id) == true
            );
    }
}
