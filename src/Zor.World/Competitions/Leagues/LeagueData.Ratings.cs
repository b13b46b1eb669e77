namespace Zor.World;

public partial class LeagueData
{
    /// <summary>The average rating of the clubs in the shipped data.</summary>
    public int CalcOrigAverageClubRating => NumTeams == 0 ? 0 : (int)(Clubs.Sum(club => (float)club.OrigAverageRating) / NumTeams);

    /// <summary>
    /// How good the league's clubs were when the career began. It changes when clubs enter or leave the league, but not during a season.
    /// </summary>
    public double StandingOfClubs =>
        Clubs.Select(club => (double)(club.OrigAverageRating > 0 ? club.OrigAverageRating : club.AverageRating)).DefaultIfEmpty().Average();

    /// <summary>The average number of fans of the league's clubs, rounded down.</summary>
    public int CalcAverageAttendance => NumTeams == 0 ? 0 : Clubs.Sum(club => club.FanbaseSize) / NumTeams;

    /// <summary>What its clubs have received for players since their season began.</summary>
    public long CurrentTransferWindowIncome() => Clubs.Sum(club => (long)club.squadActivityController.CurrentWindowIncome);

    /// <summary>What its clubs have paid for players since their season began.</summary>
    public long CurrentTransferWindowExpenditure() => Clubs.Sum(club => (long)club.squadActivityController.CurrentWindowExpenditure);

    /// <summary>Remembers how good a league was when the career began.</summary>
    public static void Init(int id) => Game.GetInstance().g_LeagueData[id].OrigAverageRating = (byte)GetRating(id);

    /// <summary>The mean rating of its clubs; 0 for an unknown league.</summary>
    public static int GetRating(int id) =>
        FindAny(id) is { ClubIDs.Count: > 0 } league
            ? (int)(league.Clubs.Sum(club => (float)club.AverageRating) / league.ClubIDs.Count)
            : 0;

    /// <summary>The mean rating of its clubs, worked out once a day.</summary>
    public static int GetRatingQuick(int id)
    {
        var game = Game.GetInstance();
        if (game.LeagueRatingCache.TryGetValue(id, out var known) && known.date.Date == game.CurrentDate.Date)
            return known.value;
        int rating = GetRating(id);
        game.LeagueRatingCache[id] = new IntValueCache { value = rating, date = game.CurrentDate };
        return rating;
    }

    public static int GetTopLeagueRatingQuick() => Game.GetInstance().g_LeagueData.Keys.Select(GetRatingQuick).DefaultIfEmpty().Max();

    /// <summary>Its clubs by rating; of equal ones that with the higher id first.</summary>
    public IEnumerable<short> BestFirst =>
        Clubs.OrderByDescending(club => club.AverageRating).ThenByDescending(club => club.ID).Select(club => club.ID);

    /// <summary>The best clubs of a played league.</summary>
    public static List<short> GetTopRatedClubsForLeague(int leagueId, int count) =>
        GetLeague(leagueId)?.BestFirst.Take(count).ToList() ?? [];

    /// <summary>Whether a club is among those of <see cref="GetTopRatedClubsForLeague"/>, without sorting them all.</summary>
    public bool IsAmongTopRated(Club club, int count)
    {
        var clubs = Game.GetInstance().g_ClubData;
        int rating = club.AverageRating;
        foreach (short id in ClubIDs)
        {
            int other = clubs[id].AverageRating;
            if ((other > rating || other == rating && id > club.ID) && --count == 0)
                return false;
        }
        return true;
    }
}
