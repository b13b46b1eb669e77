using Xunit;

namespace ME.Tests;

/// <summary>The penalty shoot-out, after matches too short for a goal.</summary>
public class ShootoutTests
{
    [Theory]
    // A lead of 3:0 with three kicks to come does not end the shoot-out, with two it does.
    [InlineData(2, 0, 3, 0, -1)]
    [InlineData(2, 1, 3, 0, 0)]
    [InlineData(3, 0, 1, 3, 1)]
    [InlineData(3, 1, 2, 4, 1)]
    [InlineData(4, 0, 4, 4, -1)]
    [InlineData(4, 0, 3, 4, 1)]
    [InlineData(4, 1, 4, 4, -1)]
    [InlineData(4, 1, 4, 3, 0)]
    // From the sixth round on, only a complete round decides.
    [InlineData(5, 0, 5, 4, -1)]
    [InlineData(5, 1, 5, 4, 0)]
    [InlineData(6, 1, 4, 5, 1)]
    [InlineData(6, 1, 5, 5, -1)]
    public void It_is_over_when_a_side_cannot_be_caught_up_with(int rounds, int leg, int first, int second, int winner) =>
        Assert.Equal(winner, cMatch.ShootoutWinner(rounds, leg, [first, second]));

    [Fact]
    public void Kicks_alternate_until_somebody_has_won()
    {
        var played = Enumerable
            .Range(1, 40)
            .AsParallel()
            .Select(seed =>
            {
                StateInfo? info = null;
                var report = new MatchRunner
                {
                    Trace = match => info = match.engineState == engineStates.SHOOTOUT_CELEBRATE ? match.engineStateInfo : info,
                }.Play(Input(seed));
                return (report, info);
            })
            .Where(match => match.info is not null)
            .ToList();
        int kicks = 0,
            goals = 0;
        foreach (var (report, info) in played)
        {
            Assert.Empty(report.findings);
            var shots = info!.timeAndShot!;
            for (int i = 0; i < shots.Count; i++)
                Assert.Equal(info.order![i % 2], shots[i].teamID);
            int[] scored =
            [
                shots.Count(shot => shot.goal && shot.teamID == TeamID.HOME),
                shots.Count(shot => shot.goal && shot.teamID == TeamID.AWAY),
            ];
            Assert.Equal(scored, report.shootout);
            Assert.Equal(scored[0] > scored[1] ? TeamID.HOME : TeamID.AWAY, info.winners);
            kicks += shots.Count;
            goals += scored.Sum();
        }
        Assert.True(played.Count > 20);
        Assert.InRange(goals / (float)kicks, 0.55f, 0.92f);
    }

    [Fact]
    public void It_does_not_depend_on_who_looks_on()
    {
        string expected = Play(1f);
        Assert.Equal(expected, Play(0.0333f));
        Assert.Equal(expected, Play(79f));
        Assert.Equal(expected, Play(1f, debug => debug.debugReloadStates = true));
        Assert.Equal(expected, Play(1f, debug => debug.debugRollBacks = 3));

        static string Play(float step, Action<DebugSwitches>? set = null)
        {
            var runner = new MatchRunner { Step = step };
            set?.Invoke(runner.debug);
            var report = runner.Play(Input(2));
            Assert.Empty(report.findings);
            Assert.NotNull(report.shootout);
            return report.fingerprint;
        }
    }

    private static MatchInput Input(int seed)
    {
        var input = WatchedMatch.CreateInput(seed, 20f);
        input.fixture.penalties = true;
        return input;
    }

    /// <summary>A shoot-out follows only if both legs together are level.</summary>
    [Theory]
    [InlineData(1, 1, false, TeamID.UNDEFINED)]
    [InlineData(2, 1, false, TeamID.HOME)]
    [InlineData(1, 0, true, TeamID.UNDEFINED)]
    [InlineData(0, 0, true, TeamID.AWAY)]
    [InlineData(2, 0, true, TeamID.HOME)]
    public void Two_legs_count_together(int home, int away, bool isLeg2, TeamID winner)
    {
        var fixture = new SeFixtureInfoData
        {
            isLeg2 = isLeg2,
            leg1HomeScore = 2,
            leg1AwayScore = 1,
        };
        Assert.Equal(winner, cMatch.ScoreWinner(home, away, fixture));
    }
}
