namespace Zor.World;

/// <summary>Finds a team's matches around today.</summary>
public static class FixtureListHelpers
{
    private static FixtureSetList Days => Game.GetInstance().g_season.Schedule.schedule;

    /// <summary>From now on; null without a team or a match.</summary>
    public static NextFixtureInfo? GetNextFixtureForTeam(short teamID, GameMode mode) => Find(
        teamID,
        Days.SkipWhile(set => set.Date < Game.GetInstance().CurrentDate),
        fixture => fixture.MatchType == (int)mode);

    /// <summary>The club's last match before today, in any competition or in those of one type.</summary>
    public static NextFixtureInfo? GetLastFixture(short clubId, CompetitionType? competitionType = null) => Find(
        clubId,
        Days.TakeWhile(set => set.Date.Date < Game.GetInstance().CurrentDate.Date).Reverse(),
        fixture => fixture.IsClubMode && (competitionType == null || fixture.competitiontype == (int)competitionType));

    private static NextFixtureInfo? Find(short teamId, IEnumerable<FixtureSet> days, Predicate<Fixture> wanted)
    {
        if (teamId == 0)
            return null;
        foreach (var set in days)
            if (set.Fixtures.Find(fixture => wanted(fixture) && fixture.IsForSpecificTeam(teamId)) is { } found)
                return new NextFixtureInfo(set.Date, found);
        return null;
    }
}
