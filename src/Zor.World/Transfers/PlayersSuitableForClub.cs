using System.Runtime.InteropServices;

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

    /// <summary>Above every rating.</summary>
    private const int FirstOfGap = 1000;

    /// <summary>By the club's id.</summary>
    private readonly Dictionary<short, ClubOffers> offers = [];

    /// <summary>The ids of those whom the club wants, each with his rank among them.</summary>
    private readonly List<(int Id, int Rank)> chosen = [];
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
        chosen.Clear();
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
            if (!offers.TryGetValue(id, out var offered))
                offers.Add(id, offered = new ClubOffers(seller));
            ProcessPlayerListFromClub(offered.Current);
        }
        SuitablePlayerIds = chosen
            .OrderByDescending(player => player.Rank)
            .Take(MaximumPlayersClubConsider)
            .Select(player => player.Id)
            .ToList();
    }

    /// <summary>Finds whom the club wants among those whom it may ask.</summary>
    public void ProcessPlayerListFromClub(List<Offer> playersToConsiderList)
    {
        var club = ClubToData!;
        // They are nearly always of one club.
        short seller = 0;
        bool isRival = false;
        foreach (ref readonly var offer in CollectionsMarshal.AsSpan(playersToConsiderList))
        {
            if (offer.ClubId != seller)
                (seller, isRival) = (offer.ClubId, club.AreBitterRivals(offer.ClubId));
            if (!isRival && offer.ClubId != club.ID && !inProgress.Contains(offer.Id) && IsChosen(offer))
                chosen.Add((offer.Id, ClosesGap(offer) ? FirstOfGap + offer.Rating : offer.Rating));
        }
    }

    /// <summary>Each test draws only for those who have passed the ones before.</summary>
    private bool IsChosen(in Offer offer)
    {
        var club = ClubToData!;
        return (!Game.IsUserClub(offer.ClubId) || ShouldBidForUserPlayer(offer.Player))
            && RGYBCodeHelpers.IsPlayerCompatibleWithClubChance(club.RGYBCode, offer.Colour)
            && (
                ClosesGap(offer)
                || club.profile.RequiredBands!.Band(offer.Band).NeedsPosition(offer.Role)
                || DecideIfShouldAdd(offer.Player)
            );
    }

    private static (int Positions, int Rating) FindGap(Club club)
    {
        var (positions, rating, _) = new SquadPlan(club).Ratings.MinBy(place => place.Regular);
        return rating < club.AverageRating - Gap ? (positions, rating) : default;
    }

    private bool ClosesGap(in Offer offer) => (offer.Places & weakest.Positions) != 0 && offer.Rating >= weakest.Rating + LeastGain;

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
