namespace Zor.World;

/// <summary>Finds the players whom a club wants to buy.</summary>
public sealed class PlayersSuitableForClub
{
    public const byte ManagedClubPlayerBidBufferDaysMinimum = 21;
    public const byte ManagedClubPlayerBidBufferDaysMaximum = 35;
    public const byte MaximumPlayersClubConsider = 50;

    /// <summary>By how much the man in the weakest place is worse than his side when the club looks for a better one before all others.</summary>
    private const int Gap = 8;

    private const int LeastGain = 4;

    private readonly List<PlayerForSale> suitable = [];
    private HashSet<int> inProgress = [];
    private (int Positions, int Rating) weakest;

    public Club? ClubToData { get; private set; }

    /// <summary>Whoever closes a gap in the side comes first, then the best.</summary>
    public List<int> SuitablePlayerIds { get; private set; } = [];

    private static RNG Random => Game.GetInstance().Random;

    /// <summary>Looks through what other clubs offer, and through their players who dream of a bigger club.</summary>
    public void CreateTransferTargetListForClub(Club clubMakingBidData, List<short> clubBidToList)
    {
        ClubToData = clubMakingBidData;
        suitable.Clear();
        inProgress = TransfersController.GetInstance().TransfersInProgressList;
        weakest = FindGap(clubMakingBidData);
        var partners = clubMakingBidData.League.LeagueToLeagueTransfer.List.Select(row => row.LeagueFromId).ToHashSet();
        foreach (short id in clubBidToList)
        {
            Debug.Assert(id != 0, "Nobody buys from no club");
            if (id != clubMakingBidData.ID && Game.clubData(id) is { } seller && partners.Contains(seller.LeagueID))
                ProcessPlayerListFromClub(seller.PlayersForSale);
        }
        SuitablePlayerIds = suitable
            .OrderByDescending(ClosesGap)
            .ThenByDescending(player => player.Rating)
            .Take(MaximumPlayersClubConsider)
            .Select(player => player.Id)
            .ToList();
    }

    /// <summary>Some tests draw, and only for those who have passed the ones before.</summary>
    public void ProcessPlayerListFromClub(PlayerForSale[] playersToConsiderList)
    {
        var club = ClubToData!;
        var required = club.profile.RequiredBands!;
        // They are nearly always of one club.
        short seller = 0;
        bool isRival = false;
        foreach (var player in playersToConsiderList)
        {
            if (player.ClubId != seller)
                (seller, isRival) = (player.ClubId, club.AreBitterRivals(player.ClubId));
            if (
                player.ClubId == club.ID
                || inProgress.Contains(player.Id)
                || isRival
                || Game.IsUserClub(player.ClubId) && !ShouldBidForUserPlayer(Game.playerData(player.Id))
                || !RGYBCodeHelpers.IsPlayerCompatibleWithClubChance(club.RGYBCode, player.RGYBCode)
            )
                continue;
            var band = required.Band(RatingBandingGroup.getPlayerRatingBandingId(player.Rating));
            if (ClosesGap(player) || band.NeedsPosition(player.PrimaryRole) || DecideIfShouldAdd(player))
                suitable.Add(player);
        }
    }

    private static (int Positions, int Rating) FindGap(Club club)
    {
        var (positions, rating, _) = new SquadPlan(club).Ratings.MinBy(place => place.Regular);
        return rating < club.AverageRating - Gap ? (positions, rating) : default;
    }

    private bool ClosesGap(PlayerForSale player) =>
        (player.FavouredPosition & weakest.Positions) != 0 && player.Rating >= weakest.Rating + LeastGain;

    /// <summary>The user is not asked about the same player week after week.</summary>
    public static bool ShouldBidForUserPlayer(PlayerData playerData) =>
        !playerData.IsAtUserClub
        || playerData.LastBidDate
            < Game.GetInstance()
                .CurrentDate.AddDays(-Random.GetRand(ManagedClubPlayerBidBufferDaysMinimum, ManagedClubPlayerBidBufferDaysMaximum));

    /// <summary>Now and then somebody is bought whom the club does not need.</summary>
    private bool DecideIfShouldAdd(PlayerForSale player) =>
        Random.GetRand(
            0,
            ClubToData!.RemainingSquadCapacity < 0 ? 800
                : player.IsTransferWanted ? 50
                : 100
        ) == 10;
}
