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

    /// <summary>The clubs by place after each of those.</summary>
    public IReadOnlyList<short[]> Tables { get; }

    public static LeagueWeeks Of(ChosenLeague league) =>
        new(
            league,
            CalendarWeeks.RoundsOf(Game.GetInstance().g_season.Schedule.Index.OfCompetition(CompetitionType.League, league.LeagueDataID))
        );

    /// <summary>The table as it is, with who has climbed since the week before.</summary>
    public StandingView[] Standings()
    {
        var rows = StandingViews.Of(league);
        return Tables.Count < 2
            ? rows
            : Array.ConvertAll(rows, row => row with { Climbed = Array.IndexOf(Tables[^2], (short)row.Club.Id) + 1 - row.Place });
    }

    /// <summary>The league on the evening of a day, also with results of the hours that the calendar has not closed yet.</summary>
    public static ChosenLeague UpTo(ChosenLeague league, DateTime day) =>
        LeagueReplay.After(
            league,
            Game.GetInstance()
                .g_season.Schedule.Index.OfCompetition(CompetitionType.League, league.LeagueDataID)
                .Where(fixture => fixture.IsPlayed && fixture.Time.Date <= day.Date)
                .ToList()
        );
}
