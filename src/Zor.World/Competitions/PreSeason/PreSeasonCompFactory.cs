namespace Zor.World;

/// <summary>Makes the competitions that invite the user's club: a tournament, a tour and a tournament of a sponsor.</summary>
public sealed class PreSeasonCompFactory(short managedClubId, List<short> topClubsInContinent)
{
    private const int LowerTeamRatingBarrier = 60;
    private const int AcceptableAverageRatingDifference = 5;
    private const int NumOfOpponentsTournament = 3;

    private readonly int managedAssocId = Club.GetAssociationID(managedClubId);
    private readonly Dictionary<short, int> ratings = [];

    private static Game Game => World.Game.GetInstance();

    public void GenerateTourFriendlies()
    {
        PreSeason.preSeasonCompetitionList.Clear();
        SetupOptionOpponents(isTournament: true, isPremium: false);
        SetupOptionOpponents(isTournament: false, isPremium: false);
        SetupOptionOpponents(isTournament: true, isPremium: true);
    }

    /// <summary>Chooses host and opponents. The better the club is, the farther away it is invited.</summary>
    private void SetupOptionOpponents(bool isTournament, bool isPremium)
    {
        bool isAbroad = IsDrawn(1.5),
            isTierOne = IsDrawn(3);
        var type =
            !isTournament ? PreSeasonCompType.Tours
            : isAbroad && isTierOne ? PreSeasonCompType.TournamentTierOne
            : PreSeasonCompType.TournamentTierTwo;
        if (!HasTime(managedClubId, type))
            return;
        bool isWanted = Rating(managedClubId) >= LowerTeamRatingBarrier || topClubsInContinent.Contains(managedClubId);
        var hosts = Game.StaticTables.preseasonTournamentTierTbl;
        int host = managedAssocId,
            stadium = 0;
        List<short> pool;
        if (!isAbroad)
        {
            pool = GetAssociationClubList(host);
        }
        else if (isWanted && isTierOne)
        {
            host = GetRandomCountryInCountryTable(hosts.ReadForCountriesInTier(1));
            var stadiums = hosts.GetListOfAllAvailableStadiumsInCountry(host);
            stadium = stadiums[Game.Random.GetRand(0, stadiums.Count - 1)];
            pool = Game.ChosenCountries.SelectMany(GetAssociationClubList).ToList();
        }
        else
        {
            host = GetRandomCountryInCountryTable(hosts.ReadForCountriesInContinent(CountryData.GetContinent(managedAssocId)));
            pool = isWanted ? Association.GetClubList(host).ToList() : GetAssociationClubList(host);
        }
        var opponents = GetRandomAcceptedOpponents(GetListOfSimilarRatingOpponents(pool.FindAll(club => HasTime(club, type))));
        // There is no invitation when too few clubs are of similar strength.
        if (opponents.Count == NumOfOpponentsTournament)
            PreSeason.preSeasonCompetitionList.Add(new PreSeasonCompetition([managedClubId, .. opponents], host, stadium, type, isPremium));
    }

    private bool HasTime(short club, PreSeasonCompType type) => PreSeasonCompetition.HasTime(club, managedAssocId, type);

    private bool IsDrawn(double power)
    {
        double chance = Math.Pow((Rating(managedClubId) * 1.2f - 30) / 70, power);
        return (float)Game.Random.GetRand(0.0, 1.0) <= chance;
    }

    private static int GetRandomCountryInCountryTable(List<PreSeasonTournamentTierRec> rows) =>
        rows[Game.Random.GetRand(0, rows.Count - 1)].CountryID;

    /// <summary>The clubs of a country, the user's left out, in any order.</summary>
    private List<short> GetAssociationClubList(int associationId)
    {
        var clubs = Association.GetClubList(associationId).ToList();
        clubs.Shuffle();
        clubs.Remove(managedClubId);
        return clubs;
    }

    /// <summary>Clubs about as good as the user's. The range becomes wider until there are enough of them.</summary>
    private List<short> GetListOfSimilarRatingOpponents(List<short> pool)
    {
        const int mostSteps = 20,
            step = 2;
        List<short> found = [];
        int own = Rating(managedClubId),
            range = AcceptableAverageRatingDifference;
        for (int i = 0; i < mostSteps && found.Count < NumOfOpponentsTournament; i++, range += step)
            found.AddRange(pool.Where(club => club != managedClubId && Math.Abs(Rating(club) - own) <= range).Except(found).ToList());
        return found;
    }

    private static List<short> GetRandomAcceptedOpponents(List<short> allAcceptedOpponents)
    {
        allAcceptedOpponents.Shuffle();
        return allAcceptedOpponents.Take(NumOfOpponentsTournament).ToList();
    }

    private int Rating(short club)
    {
        if (!ratings.TryGetValue(club, out int rating))
            ratings[club] = rating = Game.g_ClubData[club].GetTopFifteenTeamRating(Club.BestFifteen);
        return rating;
    }
}
