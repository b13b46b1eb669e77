using System.Runtime.InteropServices;

namespace Zor.World;

/// <summary>Finds the players whom a club wants to buy.</summary>
public sealed class PlayersSuitableForClub
{
    public const byte ManagedClubPlayerBidBufferDaysMinimum = 21;
    public const byte ManagedClubPlayerBidBufferDaysMaximum = 35;
    public const byte MaximumPlayersClubConsider = 50;

    /// <summary>If a club's weakest position is this many points below its average, it looks for a better player there first.</summary>
    private const int Gap = 8;

    private const int LeastGain = 4;

    /// <summary>Added to the rating of players for that position, so that they come before all others.</summary>
    private const int FirstOfGap = 1000;

    /// <summary>Each club's offers, by its id.</summary>
    private readonly Dictionary<short, ClubOffers> offers = [];

    /// <summary>The ids of the players whom the club wants, with the number by which they are sorted.</summary>
    private readonly List<(int Id, int Rank)> chosen = [];
    private readonly HashSet<int> inProgress = [];
    private (int Positions, int Rating) weakest;

    public Club? ClubToData { get; private set; }

    /// <summary>The players whom the club wants. Those for its weakest position come first, then the best.</summary>
    public List<int> SuitablePlayerIds { get; private set; } = [];

    private static RNG Random => Game.GetInstance().Random;

    /// <summary>Fills the list from the offers of other clubs, including players who want to join a bigger club.</summary>
    public void CreateTransferTargetListForClub(Club clubMakingBidData, List<short> clubBidToList)
    {
        ClubToData = clubMakingBidData;
        SuitablePlayerIds.Clear();
        chosen.Clear();
        inProgress.Clear();
        TransfersController.GetInstance().AddTransfersInProgress(inProgress);
        weakest = FindGap(clubMakingBidData);
        var buyers = clubMakingBidData.League;
        // The clubs of a league follow one another, so this is only worked out when the league changes.
        short league = 0;
        bool isPartner = false;
        foreach (short id in clubBidToList)
        {
            Debug.Assert(id != 0, "Nobody buys from no club");
            if (id == clubMakingBidData.ID)
                continue;
            if (!offers.TryGetValue(id, out var offered))
            {
                if (Game.clubData(id) is not { } seller)
                    continue;
                offers.Add(id, offered = new ClubOffers(seller));
            }
            if (offered.Club.LeagueID != league)
                (league, isPartner) = (offered.Club.LeagueID, buyers.IsLeagueValidTransferPartner(offered.Club.LeagueID));
            if (isPartner)
                ProcessPlayerListFromClub(offered.Current);
        }
        SuitablePlayerIds = chosen
            .OrderByDescending(player => player.Rank)
            .Take(MaximumPlayersClubConsider)
            .Select(player => player.Id)
            .ToList();
    }

    /// <summary>Adds the players whom the club wants, from those whom it may buy.</summary>
    public void ProcessPlayerListFromClub(List<Offer> playersToConsiderList)
    {
        var club = ClubToData!;
        // These players nearly always belong to one club, so this is only worked out when the club changes.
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

    /// <summary>Whether the club wants the player. Random numbers are only drawn for players who pass the tests before.</summary>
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
        var place = club.squad.WeakestPlace;
        return place.Rating < club.AverageRating - Gap ? place : default;
    }

    private bool ClosesGap(in Offer offer) => (offer.Places & weakest.Positions) != 0 && offer.Rating >= weakest.Rating + LeastGain;

    /// <summary>
    /// Whether a club may bid for a player again. For one of the user's players some weeks must have passed since the last bid.
    /// </summary>
    public static bool ShouldBidForUserPlayer(PlayerData playerData) =>
        !playerData.IsAtUserClub
        || playerData.LastBidDate
            < Game.GetInstance()
                .CurrentDate.AddDays(-Random.GetRand(ManagedClubPlayerBidBufferDaysMinimum, ManagedClubPlayerBidBufferDaysMaximum));

    /// <summary>
    /// Decides by chance whether the club buys a player whom it does not need. The chance is higher for players who want to leave.
    /// </summary>
    /// <remarks>
    /// Finding out whether a player wants to leave takes long. So one random number is compared with both chances, and he is only asked if
    /// the results differ.
    /// </remarks>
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
