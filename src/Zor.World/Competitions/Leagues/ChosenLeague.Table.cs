namespace Zor.World;

public partial class ChosenLeague
{
    /// <summary>How many matches the table counts, and a number that changes with any of their results.</summary>
    private (int Matches, long Results)? counted;

    /// <summary>The state of the calendar when the table was last counted.</summary>
    private (FixtureIndex Index, int Changes, int Begun) countedFor;

    /// <summary>Ranks the clubs by points, goal difference and goals, and then by name.</summary>
    public static void SortLeagueTables(ChosenLeague league)
    {
        // Few places change from one match day to the next, so this way of sorting is fast.
        for (int i = 1; i < league.ClubIX.Length; i++)
        for (int place = i; place > 0 && Helpers.SortLeagueTables(league, place, place - 1); place--)
            (league.ClubIX[place], league.ClubIX[place - 1]) = (league.ClubIX[place - 1], league.ClubIX[place]);
    }

    /// <summary>-1 for a club that is not in the league.</summary>
    public int GetClubIDIndex(short clubID) => Array.IndexOf(ClubID, clubID);

    /// <summary>Counted from 0; -1 beyond the table.</summary>
    public short GetClubAtPos(int pos) => pos < ClubIX.Length ? ClubID[ClubIX[pos]] : (short)-1;

    /// <summary>Counted from 1; -1 for a club that is not in the league.</summary>
    public int GetLeaguePositionOfClub(short clubID) =>
        GetClubIDIndex(clubID) is >= 0 and var club ? Array.IndexOf(ClubIX, (byte)club) + 1 : -1;

    /// <summary>The club that leads the league now, 0 when the league is not played.</summary>
    public static short GetCurrentTopClub(int leagueID) => Helpers.GetLeagueFromSeason(leagueID)?.GetClubAtPos(0) ?? 0;

    public byte GetNumGamesPlayed(short clubID) => GamesPld[GetClubIDIndex(clubID)];

    public string GetClubForm(short clubID) => Form[GetClubIDIndex(clubID)];

    /// <summary>
    /// Counts the matches that the calendar has and the table has not. Leagues without a match since the last time are skipped.
    /// </summary>
    public void Recount(Schedule schedule)
    {
        var state = schedule.StateOfLeague(LeagueDataID, countedFor.Begun);
        if (countedFor == state)
            return;
        countedFor = state;
        Recount(schedule.GetAllPlayedFixturesForLeague(LeagueDataID));
    }

    /// <summary>
    /// Counts the matches that were played, in their order. It only starts from the beginning when an earlier result has changed.
    /// </summary>
    public void Recount(List<Fixture> played)
    {
        long results = 0;
        int next = 0;
        for (int i = 0; i < played.Count; i++)
        {
            if (counted == (i, results))
                next = i;
            var match = played[i];
            results = unchecked(31 * results + (match.HomeTeamID << 16 | match.homeScore << 8 | match.awayScore));
        }
        if (counted == (played.Count, results))
            return;
        counted = (played.Count, results);
        for (int i = 0; next == 0 && i < NumClubs; i++)
        {
            GamesPld[i] = GamesWon[i] = GamesDrawn[i] = 0;
            GoalsFor[i] = GoalsAgainst[i] = 0;
            Form[i] = "";
        }
        foreach (var fixture in played.Skip(next))
        {
            Count(fixture.HomeTeamID, fixture.homeScore, fixture.awayScore);
            Count(fixture.AwayTeamID, fixture.awayScore, fixture.homeScore);
        }
        SortLeagueTables(this);
    }

    public int GetPointsFromLast6Games(short clubID) => GetPointsFromLast6Games(GetClubForm(clubID));

    /// <summary>The points of all matches in the text, however many there are.</summary>
    public static int GetPointsFromLast6Games(string form)
    {
        int points = 0;
        foreach (char result in form)
            points += PointsOf(result);
        return points;
    }

    internal static int PointsOf(char result) =>
        result switch
        {
            'W' => 3,
            'D' => 1,
            _ => 0,
        };

    internal (int Points, int Difference, int Goals) Figures(int club) =>
        (3 * GamesWon[club] + GamesDrawn[club], GoalsFor[club] - GoalsAgainst[club], GoalsFor[club]);

    private void Count(short clubId, byte scored, byte conceded)
    {
        int club = Array.IndexOf(ClubID, clubId, 0, NumClubs);
        if (club < 0)
            return;
        GamesPld[club]++;
        GoalsFor[club] += scored;
        GoalsAgainst[club] += conceded;
        if (scored > conceded)
            GamesWon[club]++;
        else if (scored == conceded)
            GamesDrawn[club]++;
        Form[club] +=
            scored > conceded ? 'W'
            : scored == conceded ? 'D'
            : 'L';
    }
}
