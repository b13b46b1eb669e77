namespace Zor.World;

/// <summary>Finds a team's matches around now.</summary>
public static class FixtureListHelpers
{
    /// <summary>The team's next match; null without a team or a match.</summary>
    public static NextFixtureInfo? GetNextFixtureForTeam(short teamID, GameMode mode) => NextOf(teamID, mode).FirstOrDefault();

    /// <summary>The club's next matches, as many as there are up to a number.</summary>
    public static List<NextFixtureInfo> GetNextClubFixtureMultiple(int amount, short clubId) =>
        NextOf(clubId, GameMode.Club).Take(amount).ToList();

    /// <summary>The club's last match before now, in any competition or in those of one type.</summary>
    public static NextFixtureInfo? GetLastFixture(short clubId, CompetitionType? competitionType = null)
    {
        var now = Game.GetInstance().CurrentDate;
        return
            Index
                .OfTeam(clubId, GameMode.Club)
                .LastOrDefault(fixture =>
                    fixture.Time < now && (competitionType == null || fixture.competitiontype == (int)competitionType)
                )
                is { } last
            ? Info(last)
            : null;
    }

    private static FixtureIndex Index => Game.GetInstance().g_season.Schedule.Index;

    private static IEnumerable<NextFixtureInfo> NextOf(short team, GameMode mode) =>
        Index.OfTeamBetween(team, mode, Game.GetInstance().CurrentDate, DateTime.MaxValue).Select(Info);

    private static NextFixtureInfo Info(Fixture fixture) => new(fixture.Time, fixture);
}
