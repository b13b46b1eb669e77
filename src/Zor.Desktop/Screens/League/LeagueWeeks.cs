namespace Zor.Desktop;

/// <summary>The season of a league by match weeks, with the table after each of them.</summary>
public sealed class LeagueWeeks
{
    private readonly ChosenLeague league;

    private LeagueWeeks(ChosenLeague league, List<List<Fixture>> weeks)
    {
        this.league = league;
        Weeks = weeks;
        Played = weeks.TakeWhile(week => week.Exists(fixture => fixture.IsPlayed)).Count();
        Tables = LeagueReplay.Tables(league, weeks.Take(Played));
    }

    public IReadOnlyList<List<Fixture>> Weeks { get; }

    /// <summary>How many weeks have begun.</summary>
    public int Played { get; }

    /// <summary>The clubs in the order of the table after each of these weeks.</summary>
    public IReadOnlyList<short[]> Tables { get; }

    public static LeagueWeeks Of(ChosenLeague league) =>
        new(
            league,
            CalendarWeeks.Of(Game.GetInstance().g_season.Schedule.Index.OfCompetition(CompetitionType.League, league.LeagueDataID))
        );

    /// <summary>The current table, with the places that each club has gained since the week before.</summary>
    public StandingView[] Standings()
    {
        var rows = StandingViews.Of(league);
        return Tables.Count < 2
            ? rows
            : Array.ConvertAll(rows, row => row with { Climbed = Array.IndexOf(Tables[^2], (short)row.Club.Id) + 1 - row.Place });
    }

    /// <summary>The league's table on the evening of a day, including results that the calendar has not yet added.</summary>
    public static ChosenLeague UpTo(ChosenLeague league, DateTime day) =>
        LeagueReplay.After(
            league,
            Game.GetInstance()
                .g_season.Schedule.Index.OfCompetition(CompetitionType.League, league.LeagueDataID)
                .Where(fixture => fixture.IsPlayed && fixture.Time.Date <= day.Date)
                .ToList()
        );
}
