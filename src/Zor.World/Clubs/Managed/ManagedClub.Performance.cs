namespace Zor.World;

public sealed partial class ManagedClub
{
    public void AddPlayerPerformance(FixturePlayer fixturePlayer, Fixture fixture) =>
        PerformanceManager.AddPlayerPerformance(
            fixturePlayer.Id,
            new PlayerPerformanceItem
            {
                MinutesPlayed = fixturePlayer.TimePlayed,
                GoalsScored = fixture.goalsForPlayer(fixturePlayer.Id),
                Performance = fixturePlayer.performance,
                Date = fixture.Time,
                CompetitionType = fixture.competitiontype,
            }
        );
}
