namespace Zor.World;

/// <summary>Counts the table of a league as it was after earlier weeks, without changing the career's own table.</summary>
public static class LeagueReplay
{
    /// <summary>A copy of the league in which only these matches count.</summary>
    public static ChosenLeague After(ChosenLeague league, List<Fixture> played)
    {
        var replay = Copy(league);
        replay.Recount(played);
        return replay;
    }

    /// <summary>The clubs by place after each of these weeks.</summary>
    public static List<short[]> Tables(ChosenLeague league, IEnumerable<List<Fixture>> weeks)
    {
        var replay = Copy(league);
        List<Fixture> played = [];
        List<short[]> tables = [];
        foreach (var week in weeks)
        {
            played.AddRange(week.Where(fixture => fixture.IsPlayed));
            replay.Recount(played);
            tables.Add(Array.ConvertAll(replay.ClubIX, club => replay.ClubID[club]));
        }
        return tables;
    }

    /// <summary>Where a club stood in its league after each week that has been played.</summary>
    public static IReadOnlyList<int> PlacesOf(short club)
    {
        if (Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(club)) is not { } league)
            return [];
        var weeks = CalendarWeeks.Of(Game.GetInstance().g_season.Schedule.FixturesOfLeague(league.LeagueDataID));
        return Tables(league, weeks.TakeWhile(week => week.Exists(match => match.IsPlayed)))
            .ConvertAll(table => Array.IndexOf(table, club) + 1);
    }

    private static ChosenLeague Copy(ChosenLeague league) =>
        new()
        {
            LeagueDataID = league.LeagueDataID,
            ClubID = league.ClubID,
            ClubIX = [.. league.ClubIX],
        };
}
