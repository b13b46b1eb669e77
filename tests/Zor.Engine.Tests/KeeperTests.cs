/*
 * Sets a goalkeeper against shots and loose balls and checks dives, catches and parries at both
 * ends of the pitch. Prepare clears everyone else away, puts the keeper 1 m in front of his line
 * and the shooter at a given distance, and leaves the ball with the shooter. Directions are
 * multiplied by the sign toGoal, so each case runs mirrored for the other side. The repeated
 * trials must use Put before each kick, because a parry changes both keeper and ball.
 */
using Xunit;

namespace ME.Tests;

/// <summary>What a goalkeeper does against a shot, at both ends.</summary>
public class KeeperTests
{
    private readonly cMatch match = new WatchedMatch().PlayUntil(engineStates.PLAYER_IN_CONTROL);

    public KeeperTests()
    {
        // Plan, state info and fifty-fifty flag come from the match played so far and would
        // otherwise reach into the tests.
        match.plan = null;
        match.engineStateInfo = null;
        match.fiftyFiftyState = false;
    }

    /// <summary>
    /// The first two shots come from 30 m and pass 1.5 m beside the middle at half a metre. The
    /// other two come from 6 m and go high near the post. The sign of y changes with the side, so
    /// the pairs are mirror images.
    /// </summary>
    [Theory]
    [InlineData(0, 1.5f, 3f, 0.5f, true)]
    [InlineData(1, -1.5f, 3f, 0.5f, true)]
    [InlineData(0, 3.5f, 0f, 2f, false)]
    [InlineData(1, -3.5f, 0f, 2f, false)]
    public void A_shot_near_him_is_saved_and_one_in_the_corner_is_not(int side, float y, float distance, float height, bool saved)
    {
        var (keeper, shooter, toGoal) = Prepare(side, 6f + 8f * distance);
        v3d from = match.ball.getPosition(0f),
            target = new(toGoal * 52f, y, height);
        v3d way = target - from;
        float time = v3d.getLengthXY(way) / 25f;
        // The upward speed gets half of g * t on top, which makes up for the fall, so that the
        // ball passes the target height at the given time. From 30 m that time is 1.2 s and the
        // addition about 5.9 m a second.
        match.ball.kickP3d(from, new(way.vx / time, way.vy / time, way.vz / time + 0.5f * 9.81f * time), false, false);
        match.ball.currentP3d.genPoints(match.ball, 2f, meConst.gTimeStep, false);
        var result = new cPlayResult();
        // The crossing of the line is written by hand: the place and time of the target, kind 2,
        // and 1 for the end at positive x or 0 for the other.
        var crossing = new cCollisionInfo
        {
            t = time,
            pPos = target,
            hitBoundary = true,
            boundaryInfo = [2, toGoal > 0f ? 1 : 0],
        };
        Assert.Equal(saved, keeper.checkDive(shooter, crossing, result, (int)toGoal, target, false, true));
        // He dives even if he does not save it, and to the side where the ball goes: after 1 s his
        // y has the same sign as the target's.
        Assert.Equal(indyTypes.DIVING, keeper.getIndyType(0f));
        Assert.True(match.engineStateInfo!.dive);
        Assert.True(keeper.getPosition(1f).vy * y > 0f);
        if (saved)
            Assert.Equal(
                (engineStates.KEEPER_MAKING_SAVE, keeper.playerNum, keeper.team.homeAway),
                (result.engineState, result.playerOnBall, result.teamInPlay)
            );
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_slow_ball_is_held_and_a_parried_one_passes_the_goal(int side)
    {
        var (keeper, _, toGoal) = Prepare(side, 5f);
        // The ball must come from the opponents for this save, so the team before is set as well
        // as the team now in play.
        match.prevTeamInPlay = keeper.team.otherTeam.homeAway;
        match.teamInPlay = keeper.team.homeAway;
        match.ball.kickP3d(new(toGoal * 49f, 0f, 1f), new(toGoal * 5f, 0f), false, false);
        var held = keeper.processKeeperMakingSave()!;
        Assert.Equal((engineStates.KEEPER_KICK_PREPARE, keeper.playerNum), (held.engineState, held.playerOnBall));
        // The ball belongs to him from the time of the result on.
        Assert.Equal(keeper, match.ball.getPlayer(held.t));

        for (int i = 0; i < 50; i++)
        {
            Put(keeper, new(toGoal * 50f, 0f));
            match.ball.player = null;
            // Heights alternate between 1.5 m and 0.3 m so that high and low parries are both
            // tried.
            match.ball.kickP3d(new(toGoal * 50f, 0f, i % 2 == 0 ? 1.5f : 0.3f), new(toGoal * 25f, 2f), false, false);
            keeper.keeperDeflectBall(1f);
            v3d pos = match.ball.getPosition(0f),
                velocity = match.ball.getVelocity(0f);
            // A ball that goes away from the goal cannot go in, and dividing by a speed of zero is
            // avoided as well.
            if (velocity.vx * toGoal <= 0f)
                continue;
            // Time to the goal line at 52 m. At that moment the ball must be outside the post or
            // over the bar at 2.44 m, with 4.905 * t * t as its fall. A ball sent up faster than
            // 7.9 m a second is accepted without that.
            float time = (toGoal * 52f - pos.vx) / velocity.vx;
            Assert.True(
                MathF.Abs(pos.vy + velocity.vy * time) > 3.7f
                    || pos.vz + velocity.vz * time - 4.905f * time * time > 2.44f
                    || velocity.vz > 7.9f
            );
        }
    }

    /// <summary>The keeper is half a metre from the line, where a deflected ball can no longer go round the post.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_penalty_that_is_held_out_stays_out(int side)
    {
        var (keeper, _, toGoal) = Prepare(side, 11f);
        for (int i = 0; i < 50; i++)
        {
            Put(keeper, new(toGoal * 51.5f, 2f));
            match.ball.player = null;
            // The height runs from 0 to 1.9 m in steps of 0.1 m, half a metre beside him.
            match.ball.kickP3d(new(toGoal * 51.5f, 2.5f, 0.1f * (i % 20)), new(toGoal * 25f, 5f), false, false);
            keeper.keeperDeflectBall(1f);
            Assert.True(match.ball.getVelocity(0f).vx * toGoal < 0f);
        }
    }

    /// <summary>
    /// The distance is that of the shooter from the goal line. A team defends the end opposite to
    /// its goal direction, hence the minus sign in toGoal. The ball is moved to the shooter's start
    /// position, so he must be placed first.
    /// </summary>
    private (cPlayer Keeper, cPlayer Shooter, float ToGoal) Prepare(int side, float distance)
    {
        foreach (var team in match.teams)
        {
            foreach (var man in team.players.Values)
                Put(man, new(0f, 36f));
        }
        var keeper = match.teams[side].teamPos[1];
        float toGoal = -keeper.team.goalDirection;
        Put(keeper, new(toGoal * 51f, 0f));
        var shooter = keeper.team.otherTeam.players[9];
        Put(shooter, new(toGoal * (52f - distance), 0f));
        match.ball.player = null;
        match.ball.move(shooter.startPosition);
        return (keeper, shooter, toGoal);
    }

    private static void Put(cPlayer man, v3d pos)
    {
        // Ends a dive left from the round before, which would otherwise still govern his movement.
        man.setIndependent(indyTypes.NONE, 0f, 0f);
        man.newRun.Reset(pos, man.match.simTime);
        man.playerMoved(false, false);
        man.startPosition = pos;
        man.startVelocity = default;
        man.run.Set(pos, default, 0f);
        man.run.used = false;
    }
}
