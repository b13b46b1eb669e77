/*
 * Uses a Drill, which holds a match ready for placing players, to check lofted balls, passes,
 * shots, clearances, throws, the choice of foot and the timing of animations. Most tests put a man
 * on the ball, place the others he needs and then call one decision or a whole plan through
 * orchestrate. Places given relative to the direction of play go through v3d.pitchPos, so the same
 * numbers serve both sides.
 */
using Xunit;

namespace ME.Tests;

/// <summary>Kicks go where they are meant to go, for either side and towards either end.</summary>
public class KickTests
{
    private readonly Drill drill = new();

    private cMatch Match => drill.Match;

    /// <summary>
    /// The angles are 15 and 30 degrees in radians.
    /// </summary>
    [Theory]
    [InlineData(12f, 0.2617994f)]
    [InlineData(35f, 0.2617994f)]
    [InlineData(60f, 0.5235988f)]
    public void A_lofted_ball_comes_down_at_its_target(float distance, float angle)
    {
        var kicker = drill.PutOnBall(6, new(-20f, -10f));
        // The vector (0.6, 0.8) has length 1, so the target lies exactly the given distance away.
        v3d from = Match.ball.getPosition(0f),
            target = from + new v3d(0.6f, 0.8f) * distance;
        var flight = kicker.calcKickFromAngle(angle, from, target, default);
        // The second point of the flight is where it lands, and its time is used for the curled
        // ball too.
        float landing = flight[1].t;
        Assert.InRange(v3d.distXY(flight.position(landing), target), 0f, 0.2f);

        // A curled ball swerves away from the straight line and back to it.
        var curled = kicker.calcKickFromAngle(angle, from, target, new v3d(4f, 0f));
        // The curled ball may miss by 8 percent of the distance, 0.96 m at 12 m, but halfway it
        // must be clearly off the straight flight.
        Assert.InRange(v3d.distXY(curled.position(landing), target), 0f, 0.08f * distance);
        Assert.True(v3d.dist(curled.position(landing / 2f), flight.position(landing / 2f)) > 0.3f);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(0, true)]
    [InlineData(1, false)]
    [InlineData(1, true)]
    public void A_pass_reaches_its_man_and_ends_the_plan(int side, bool lofted)
    {
        // Pass errors and offsides are switched off, so neither can change who gets the ball.
        drill.debug.debugNoPassError = drill.debug.debugNoOffsides = true;
        var kicker = drill.PutOnBall(6, new(0f, 0f), side);
        var mate = kicker.team.players[9];
        v3d place = v3d.pitchPos(kicker.team.goalDirection, new(lofted ? 25f : 15f, 8f));
        drill.Put(mate, place);
        var plan = Match.plan = new cPlan(subPlan.PASS);
        plan.actions.Add(new cActionPass(mate, place, Match.seSetup.kick.place, Foot.RIGHT, !lofted, PlayerAnimation.NONE, false, false));
        // A dribble still waits behind the pass. The plan must end nevertheless and move to
        // planPrev, because the ball now belongs to another man.
        plan.actions.Add(new cActionDribble(new(1f, 0f)));
        Match.planIndex = 0;

        var result = kicker.orchestrate();
        Assert.Equal(
            (engineStates.PLAYER_IN_CONTROL, 9, kicker.team.homeAway, actions.PASS),
            (result.engineState, result.playerOnBall, result.teamInPlay, result.action)
        );
        Assert.InRange(v3d.distXY(Match.ball.getPosition(result.t), place), 0f, 8f);
        Assert.Equal((null, plan), (Match.plan, Match.planPrev));
        Assert.Equal(0, result.engineStateInfo!.PassTypeVal);
        // The kicker is still bound to his kick after 0.4 s and free again by 3 s.
        Assert.True(kicker.isIndependent(0.4f));
        Assert.False(kicker.isIndependent(3f));
    }

    [Fact]
    public void An_offside_stops_the_receiver_before_he_can_play_on()
    {
        var receiver = drill.PutOnBall(9, new(40f, 0f));
        // The offside is already on record when he is about to shoot, so the plan is dropped and
        // the other side's number 1 gets a free kick.
        Match.engineStateInfo = new StateInfo { type = "offside", foulPos = Match.ball.getPosition(0f) };
        Match.plan = new cPlan(subPlan.SHOOT);
        Match.plan.actions.Add(new cActionShoot(null));
        var result = receiver.orchestrate();
        Assert.Equal(
            (engineStates.FREE_KICK_PREPARE, actions.OFFSIDE, TeamID.AWAY, 1),
            (result.engineState, result.action, result.teamInPlay, result.playerOnBall)
        );
        Assert.Null(Match.plan);
    }

    [Fact]
    public void The_foot_is_the_one_across_from_the_target()
    {
        var kicker = drill.Team.players[6];
        kicker.rot.constRot(Trig.PI / 2f, 0f, 0f);
        Assert.Equal(Foot.RIGHT, kicker.chooseFoot(default, new(0f, -1f)));
        Assert.Equal(Foot.LEFT, kicker.chooseFoot(default, new(0f, 1f)));
        // A target straight along x lies midway between the two others and goes to the right foot.
        Assert.Equal(Foot.RIGHT, kicker.chooseFoot(default, new(1f, 0f)));
    }

    [Fact]
    public void A_clearance_is_the_same_at_both_ends()
    {
        v3d? first = null;
        foreach (int side in new[] { 0, 1 })
        {
            var defender = drill.PutOnBall(3, new(-45f, 20f), side);
            // The same seed before each side gives the same draws, so that only the direction of
            // play differs.
            Match.soccerEngine.rand.setSeed(99);
            var clearance = defender.controlClearance();
            Assert.NotNull(clearance);
            // Turns the target back into places relative to the direction of play, where both ends
            // can be compared. It must lie far out, more than 25 m from the middle.
            v3d target = v3d.pitchPos(defender.team.goalDirection, clearance.passPos);
            Assert.True(MathF.Abs(target.vy) > 25f);
            first ??= target;
            Assert.InRange(v3d.dist(first.Value, target), 0f, 0.001f);
        }
    }

    [Fact]
    public void A_throw_goes_to_the_nearest_man_who_is_free()
    {
        var thrower = drill.PutOnBall(2, new(0f, 38.9f));
        // With nobody placed near him there is no throw, and asking must not take the ball from
        // him.
        Assert.Null(thrower.getBestThrowScore());
        Assert.Equal(thrower, Match.ball.player);

        int direction = drill.Team.goalDirection;
        // Number 8 is about 16.6 m from the thrower and number 7 about 12.3 m, so 7 is chosen
        // until an opponent stands 2 m from him.
        drill.Put(drill.Team.players[8], v3d.pitchPos(direction, new(9f, 25f)));
        drill.Put(drill.Team.players[7], v3d.pitchPos(direction, new(-3f, 27f)));
        Assert.Equal(7, thrower.getBestThrowScore()!.Value.player.playerNum);
        drill.Put(drill.Team.otherTeam.players[4], v3d.pitchPos(direction, new(-2.5f, 29f)));
        Assert.Equal(8, thrower.getBestThrowScore()!.Value.player.playerNum);
    }

    [Fact]
    public void An_animation_is_listed_once_and_starts_before_the_touch()
    {
        var player = drill.Team.players[6];
        player.animationList.Clear();
        player.AddPlayerAnimation(PlayerAnimation.PASS_LONG, 100f);
        // The second call repeats clip and time and must not add another entry.
        player.AddPlayerAnimation(PlayerAnimation.PASS_LONG, 100f);
        var animation = Assert.Single(player.animationList);
        float length = player.soccerEngine.clips.GetAnimationLength(PlayerAnimation.PASS_LONG);
        // The time given is that of the touch, so the clip starts earlier, but by no more than its
        // own length.
        Assert.InRange(animation.time, 100f - length, 99.9f);
        Assert.True(player.WillPlayerAnimationOverlapOthers(PlayerAnimation.VOLLEY, [PlayerAnimation.PASS_LONG], 100f));
        // A touch at the moment when the long pass ends no longer counts as an overlap.
        Assert.False(player.WillPlayerAnimationOverlapOthers(PlayerAnimation.VOLLEY, [PlayerAnimation.PASS_LONG], animation.time + length));
    }
}
