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

    private readonly List<PlayerData> forSale = [];
    private readonly HashSet<int> inProgress = [];
    private (int Positions, int Rating) weakest;

    public Club? ClubToData { get; private set; }

    /// <summary>Whoever closes a gap in the side comes first, then the best.</summary>
    public List<int> SuitablePlayerIds { get; private set; } = [];

    private static RNG Random => Game.GetInstance().Random;

    /// <summary>Looks through what other clubs offer, and through their players who dream of a bigger club.</summary>
    public void CreateTransferTargetListForClub(Club clubMakingBidData, List<short> clubBidToList)
    {
        ClubToData = clubMakingBidData;
        SuitablePlayerIds.Clear();
        forSale.Clear();
        inProgress.Clear();
        TransfersController.GetInstance().AddTransfersInProgress(inProgress);
        weakest = FindGap(clubMakingBidData);
        var buyers = clubMakingBidData.League;
        // The clubs of a league stand together.
        short league = 0;
        bool isPartner = false;
        foreach (short id in clubBidToList)
        {
            Debug.Assert(id != 0, "Nobody buys from no club");
            if (id == clubMakingBidData.ID || Game.clubData(id) is not { } seller)
                continue;
            if (seller.LeagueID != league)
                (league, isPartner) = (seller.LeagueID, buyers.IsLeagueValidTransferPartner(seller.LeagueID));
            if (!isPartner)
                continue;
            foreach (int player in seller.PlayersWantingBigClubTransfer.List)
                if (!seller.transferlist.Contains(player))
                    seller.transferlist.Add(player);
            ProcessPlayerListFromClub(seller.transferlist);
        }
        forSale.RemoveAll(player => !IsChosen(player));
        SuitablePlayerIds = forSale
            .OrderByDescending(ClosesGap)
            .ThenByDescending(player => player.RatingQuick)
            .Take(MaximumPlayersClubConsider)
            .Select(player => player.Id)
            .ToList();
    }

    /// <summary>Finds whom the club may ask, from the last to the first.</summary>
    /// <remarks>Chance decides only when all have been found: players lie all over the memory, which brings many of them at once as long as no draw hangs on one.</remarks>
    public void ProcessPlayerListFromClub(List<int> playersToConsiderList)
    {
        var club = ClubToData!;
        // They are nearly always of one club.
        short seller = 0;
        bool isRival = false;
        for (int i = playersToConsiderList.Count - 1; i >= 0; i--)
        {
            var player = Game.playerData(playersToConsiderList[i]);
            if (player.ClubId != seller)
                (seller, isRival) = (player.ClubId, club.AreBitterRivals(player.ClubId));
            if (
                player.HasClub
                && player.ClubId != club.ID
                && !player.IsTransferBanned
                && !player.IsRetiring
                && !inProgress.Contains(player.Id)
                && !isRival
            )
                forSale.Add(player);
        }
    }

    /// <summary>Each test draws only for those who have passed the ones before.</summary>
    private bool IsChosen(PlayerData player)
    {
        var club = ClubToData!;
        return ShouldBidForUserPlayer(player)
            && RGYBCodeHelpers.IsPlayerCompatibleWithClubChance(club.RGYBCode, player.RGYBCode)
            && (
                ClosesGap(player)
                || club.profile.RequiredBands!.Band(RatingBandingGroup.getPlayerRatingBandingId(player.RatingQuick))
                    .NeedsPosition(player.PrimaryRole)
                || DecideIfShouldAdd(player)
            );
    }

    private static (int Positions, int Rating) FindGap(Club club)
    {
        var (positions, rating, _) = new SquadPlan(club).Ratings.MinBy(place => place.Regular);
        return rating < club.AverageRating - Gap ? (positions, rating) : default;
    }

    private bool ClosesGap(PlayerData player) =>
        (player.FavouredPosition() & weakest.Positions) != 0 && player.RatingQuick >= weakest.Rating + LeastGain;

    /// <summary>The user is not asked about the same player week after week.</summary>
    public static bool ShouldBidForUserPlayer(PlayerData playerData) =>
        !playerData.IsAtUserClub
        || playerData.LastBidDate
            < Game.GetInstance()
                .CurrentDate.AddDays(-Random.GetRand(ManagedClubPlayerBidBufferDaysMinimum, ManagedClubPlayerBidBufferDaysMaximum));

    /// <summary>Now and then somebody is bought whom the club does not need, and more often one who wants to leave.</summary>
    /// <remarks>One lot is read in the ways in which the range of a draw would read it, so that hardly anybody has to be asked whether he does.</remarks>
    private bool DecideIfShouldAdd(PlayerData playerData)
    {
        int lot = Random.GetRand(0, int.MaxValue - 1);
        if (ClubToData!.RemainingSquadCapacity < 0)
            return IsDrawn(800);
        bool isDrawn = IsDrawn(100);
        return isDrawn == IsDrawn(50) ? isDrawn : isDrawn != playerData.IsTransferWanted;

        bool IsDrawn(int others) => lot % (others + 1) == 10;
    }
}
