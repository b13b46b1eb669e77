/*
 * Puts one team's men around a fixed path and asks three searches who gets to the ball:
 * checkInterception for passes, shotCheckInterception for shots and headers, and
 * sliderCheckInterception for men already sliding. The constructor parks the team in a corner, and
 * each test then places the few men it needs. The path is plain data, so no ball is kicked.
 */
using Xunit;

namespace ME.Tests;

/// <summary>Which player reaches a ball that rolls along the middle of the pitch at 10 m a second.</summary>
public class InterceptionTests
{
    private const float Step = 0.1f;

    private readonly cTeam team = new WatchedMatch().PlayUntil(engineStates.PLAYER_IN_CONTROL).teams[0];
    /// <summary>
    /// Twenty-one places 1 m apart, from 0 to 20 m, since the ball covers 10 * 0.1 m in a step. The
    /// index of a place times Step is the time at which the ball is there.
    /// </summary>
    private readonly v3d[] path = [.. Enumerable.Range(0, 21).Select(i => new v3d(i * 10f * Step, 0f))];
    private readonly List<int> points = [.. Enumerable.Range(0, 21)];

    public InterceptionTests()
    {
        foreach (var man in team.players.Values)
            Put(man, new(-45f, 35f), default);
    }

    [Fact]
    public void Nobody_or_the_one_who_wins_a_tie()
    {
        // A last index of -1 leaves no place to search, so there is no player and the index is -1.
        // Leaving out all the numbers of the team gives the space of -100000 that stands for
        // nobody.
        Assert.Equal((null, -1), Result(team.checkInterception(path, points, Step, -1, 0f, 0f, null, 0f, 0f, 0f)));
        Assert.Equal(-100000f, team.checkInterception(path, points, Step, 20, 0f, 0f, [.. team.players.Keys], 0f, 0f, 0f).space);

        // Two men at equal distance on either side of the path. The pass search gives the tie to 6
        // and the shot search to 9, so the two must not be made to share one rule unnoticed.
        Put(team.players[6], new(10f, 3.6f), default);
        Put(team.players[9], new(10f, -3.6f), default);
        var pass = team.checkInterception(path, points, Step, 20, 0f, 0f, null, 6f, 0f, 0f);
        var shot = team.shotCheckInterception(path, points, Step, 20, 0f, null, headed: false);
        Assert.Equal((team.players[6], team.players[9]), (pass.player, shot.player));
        Assert.InRange(pass.index, 5, 12);
    }

    /// <summary>The ball comes down from 2.4 m to the ground on its way.</summary>
    [Fact]
    public void A_header_flies_over_the_men_next_to_it_but_not_over_the_goalkeeper()
    {
        // The height falls by 0.12 m for each metre: 2.16 m at x = 2 and 0.48 m at x = 16. The
        // defender lets a header pass at the first place and blocks it at the second, while the
        // goalkeeper reaches it even at the first.
        v3d[] falling = [.. path.Select(point => new v3d(point.vx, 0f, 2.4f - 0.12f * point.vx))];
        cPlayer? Blocker(bool headed) => team.shotCheckInterception(falling, points, Step, 20, 0f, null, headed).player;

        var defender = team.players[6];
        Put(defender, new(2f, 1f), default);
        Assert.Equal((defender, null), (Blocker(headed: false), Blocker(headed: true)));
        Put(defender, new(16f, 1f), default);
        Assert.Equal(defender, Blocker(headed: true));
        Put(defender, new(-45f, 35f), default);
        var keeper = team.teamPos[1];
        Put(keeper, new(2f, 1f), default);
        Assert.Equal(keeper, Blocker(headed: true));
    }

    [Fact]
    public void The_earliest_slide_meets_the_ball()
    {
        Assert.Null(team.sliderCheckInterception(path, points, Step, 20, 1f));
        foreach (var (number, x) in new[] { (3, 12f), (7, 6f), (10, 18f) })
        {
            // Each man starts x / 2 m from the path and slides at 5 m a second, so he gets there
            // after x / 10 s, just when the ball does. All three would meet it, and number 7 is
            // first after 0.6 s. He stands in the middle of the list, so taking the first or last
            // one found would fail.
            Put(team.players[number], new(x, 5f * x / 10f), new(0f, -5f));
            team.players[number].setIndependent(indyTypes.SLIDING, 0f, 3f);
        }
        var tackle = team.sliderCheckInterception(path, points, Step, 20, 0.5f)!;
        Assert.Equal((engineStates.SLIDING_TACKLE, 7, team.homeAway), (tackle.engineState, tackle.playerOnBall, tackle.teamInPlay));
        Assert.Equal(0.6f, tackle.t, 0.01f);
    }

    private static (cPlayer?, int) Result(cInterception interception) => (interception.player, interception.index);

    private static void Put(cPlayer man, v3d pos, v3d velocity)
    {
        man.newRun.Reset(pos, man.match.simTime);
        man.run.Set(pos, velocity, 3f);
    }
}
