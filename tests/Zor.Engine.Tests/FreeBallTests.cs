/*
 * Runs a match to open play, drops its plan and parks every player at (-48, 36), so that only the
 * men whom a test places can take part in the race for the ball. Kick sends the ball off and
 * returns its flight, which goes to interceptFreeBallNew for a full result or to interceptPointGen
 * for the bare meeting point. Players have to be placed before either is asked, since the answer
 * depends on where they stand at that moment. xUnit builds a new instance for each case, so the
 * constructor restores this empty scene every time.
 */
using Xunit;

namespace ME.Tests;

/// <summary>Which player gets to a loose ball. Everyone stands in a far corner except the players whom a test places.</summary>
public class FreeBallTests
{
    private readonly cMatch match = new WatchedMatch().PlayUntil(engineStates.PLAYER_IN_CONTROL);
    private readonly cTeam team;
    private readonly cPlayer kicker;

    public FreeBallTests()
    {
        team = match.teams[0];
        kicker = team.players[6];
        // The plan left from the part already played must not decide what happens to the ball.
        match.plan = null;
        foreach (var side in match.teams)
        {
            foreach (var man in side.players.Values)
                Put(man, -48f, 36f);
        }
    }

    [Fact]
    public void The_first_man_on_the_way_takes_a_pass()
    {
        // The ball rolls along the x axis at 15 m a second, and this man stands 20 m down the line
        // and 3 m beside it.
        Put(team.players[9], 20f, 3f);
        var flight = Kick(default, new(15f, 0f));
        var result = kicker.interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight });
        Assert.Equal((engineStates.PLAYER_IN_CONTROL, 9, team.homeAway, actions.PASS), Result(result));
        // Both places are taken at the moment of the result and compared in the plane only, so the
        // height of the ball does not count towards the 0.6 m.
        Assert.InRange(v3d.distXY(team.players[9].getPosition(result.t), match.ball.getPosition(result.t)), 0f, 0.6f);

        // An opponent at 10 m now comes first on the way, so the same flight must end as INTERCEPT
        // instead of PASS. Player 9 is put back so that both calls start from the same scene.
        Put(team.otherTeam.players[4], 10f, 1f);
        Put(team.players[9], 20f, 3f);
        result = kicker.interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight });
        Assert.Equal((engineStates.PLAYER_IN_CONTROL, 4, team.otherTeam.homeAway, actions.INTERCEPT), Result(result));
    }

    [Fact]
    public void Two_who_arrive_together_fight_for_it()
    {
        // The two are mirror images across the path of the ball, and equal speed and acceleration
        // make them arrive together.
        Put(team.players[9], 15f, 4f);
        Put(team.otherTeam.players[4], 15f, -4f);
        team.players[9].maxInterceptSpeed = team.otherTeam.players[4].maxInterceptSpeed = 7f;
        team.players[9].maxiAccel = team.otherTeam.players[4].maxiAccel = 9f;
        var result = kicker.interceptFreeBallNew(new InterceptFreeBallConfig { projectile = Kick(default, new(12f, 0f)) });
        var info = result.engineStateInfo!;
        Assert.True(match.fiftyFiftyState);
        // The winner is left open. The test only asks that the result names the man recorded as
        // winner and that the foul check has the loser as the tackled player.
        Assert.Equal((info.TackleWinnerNum, info.TackleWinnerTeam), (result.playerOnBall, result.teamInPlay));
        Assert.Equal(tackleTypes.FIFTY_FIFTY, info.checkFoul!.type);
        Assert.Equal(info.TackleLoserNum, info.checkFoul.tackledPlayer.playerNum);
        Assert.NotEqual(info.TackleWinnerTeam, info.TackleLoserTeam);
    }

    /// <summary>
    /// The first ball leaves over the touchline, kind 1. The second crosses the goal line at y =
    /// 10, well wide of the post, kind 0. Both leave on the positive side, hence the 1 in the
    /// second entry.
    /// </summary>
    [Theory]
    [InlineData(20f, 0f, 0f, 25f, 1)]
    [InlineData(30f, 10f, 25f, 0f, 0)]
    public void A_ball_that_nobody_reaches_runs_out(float x, float y, float vx, float vy, int kind)
    {
        var result = kicker.interceptFreeBallNew(new InterceptFreeBallConfig { projectile = Kick(new(x, y), new(vx, vy)) });
        Assert.Equal((engineStates.OUT_OF_PLAY, actions.NONE), (result.engineState, result.action));
        Assert.Equal(kind, result.engineStateInfo!.boundaryInfo![0]);
        Assert.Equal(1, result.engineStateInfo.boundaryInfo[1]);
    }

    /// <summary>What a goalkeeper touches on its way into the goal goes in, but seldom what he plays himself.</summary>
    [Theory]
    [InlineData(engineStates.KEEPER_MAKING_SAVE, 100, 100)]
    [InlineData(engineStates.PLAYER_IN_CONTROL, 5, 40)]
    public void A_goalkeeper_seldom_passes_the_ball_into_his_own_goal(int state, int fewest, int most)
    {
        var keeper = team.teamPos[1];
        // The goal direction points at the end that the team attacks, so the minus sign puts him
        // 42 m towards his own goal, and the kick goes on the same way.
        float x = -42f * team.goalDirection;
        match.engineState = state;
        int goals = 0;
        // The outcome of a single try may vary in open play, so 100 tries are counted against a
        // range. The keeper is ignored as a candidate, or he could simply collect his own ball.
        for (int i = 0; i < 100; i++)
        {
            Put(keeper, x, 0f);
            var flight = Kick(new(x, 0f), new(-20f * team.goalDirection, 0f));
            if (
                keeper.interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight, ignore = [keeper] }).engineState
                == engineStates.GOAL
            )
                goals++;
        }
        Assert.InRange(goals, fewest, most);
    }

    [Fact]
    public void A_ball_above_his_head_is_met_where_it_has_come_down()
    {
        Put(team.players[9], 18f, 0f);
        // Without drag the ball would peak near 3.3 m after 0.8 s and land after 1.6 s, about 19.6
        // m away. At 18 m it is therefore already low again.
        var flight = Kick(default, new(12f, 0f, 8f));
        var result = kicker.interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight });
        Assert.Equal(9, result.playerOnBall);
        Assert.InRange(match.ball.getPosition(result.t).vz, 0f, 1.6f);
    }

    /// <summary>At a height of 1 m the ball is too high for the foot and too low for the head.</summary>
    [Fact]
    public void Who_wants_to_control_the_ball_waits_until_he_can()
    {
        Put(team.players[9], 0.3f, 0f);
        var flight = Kick(new(0f, 0f, 1f), new(1f, 0f));
        List<cPlayer> men = [team.players[9]];
        // The two calls differ only in the seventh argument, which asks for a ball that can be
        // controlled.
        var any = kicker.interceptPointGen(flight, men, meConst.gTimeStep, 0f, [true, true], TeamID.UNDEFINED, false, 0f, 0f);
        int first = any.index0;
        var controlled = kicker.interceptPointGen(flight, men, meConst.gTimeStep, 0f, [true, true], TeamID.UNDEFINED, true, 0f, 0f);
        Assert.True(controlled.index0 > first);
        // An index counts time steps, so it is multiplied by the step to give seconds. Falling
        // from 1 m to 0.4 m takes about 0.35 s, which is why the second index is later.
        Assert.True(flight.position(controlled.index0 * meConst.gTimeStep).vz < 0.4f);
    }

    [Fact]
    public void A_ball_that_still_rises_can_be_out_of_bounds_for_a_side()
    {
        Put(team.players[9], 4f, 0f);
        Put(team.otherTeam.players[4], 4f, 0.5f);
        // Rising at 4 m a second, the ball peaks after about 0.4 s and some 4 m out, right where
        // the two men stand.
        var flight = Kick(default, new(10f, 0f, 4f));
        List<cPlayer> men = [team.players[9], team.otherTeam.players[4]];
        // The side named as waiting may not take the rising ball, so the other side's man comes
        // first, and the reverse for the other team.
        Assert.Equal(team.otherTeam.players[4], First(team.homeAway));
        Assert.Equal(team.players[9], First(team.otherTeam.homeAway));
        First(TeamID.BOTH);
        Assert.True(
            flight
                .velocity(
                    kicker.interceptPointGen(flight, men, meConst.gTimeStep, 0f, [true, true], TeamID.BOTH, false, 0f, 0f).index0
                        * meConst.gTimeStep
                )
                .vz <= 0f
        );

        cPlayer? First(TeamID waiting) =>
            kicker.interceptPointGen(flight, men, meConst.gTimeStep, 0f, [true, true], waiting, false, 0f, 0f).player0;
    }

    /// <summary>
    /// The expected times follow t = -2 ln(1 - d / 20) for a ball that starts at 10 m a second. For
    /// 10 m that is 2 ln 2 = 1.386. A ball slowing like this never gets to 60 m, and the 4.605
    /// expected there is 2 ln 10, the time to cover nine tenths of the 20 m.
    /// </summary>
    [Theory]
    [InlineData(10f, 1.386f)]
    [InlineData(60f, 4.605f)]
    public void A_pass_takes_as_long_as_it_slows_down(float distance, float time)
    {
        Put(kicker, 0f, 0f);
        Assert.Equal(time, kicker.receiveBallTime(new(distance, 0f), 10f, 10f, 0f).t, 0.001f);
    }

    private static (int, int, TeamID, actions) Result(cPlayResult result) =>
        (result.engineState, result.playerOnBall, result.teamInPlay, result.action);

    /// <summary>
    /// Writes the place to newRun, run and the start position alike, and clears the speed, so that
    /// no earlier movement carries him away from it.
    /// </summary>
    private static void Put(cPlayer man, float x, float y)
    {
        man.newRun.Reset(new(x, y), man.match.simTime);
        man.syncToState();
        man.playerMoved(false, false);
        man.startPosition = new(x, y);
        man.startVelocity = default;
        man.run.Set(new(x, y), default, 0f);
        man.run.used = false;
    }

    /// <summary>
    /// Takes the ball from its owner before kicking it. The flight returned is the ball's current
    /// one, so positions read from the ball later agree with the search.
    /// </summary>
    private p3d Kick(v3d from, v3d velocity)
    {
        match.ball.player = null;
        match.ball.kickP3d(from, velocity, false, false);
        return match.ball.currentP3d;
    }
}
