/*
 * Checks which way players look during a pass, using the rotation that oldGetRotation gives for a
 * moment ahead of now. The field plays a match until a pass to a team-mate is on its way and
 * someone is running, so both tests begin from a scene that contains their cases.
 */
using Xunit;

namespace ME.Tests;

/// <summary>The direction in which players look.</summary>
public class FacingTests
{
    private readonly cMatch match = new WatchedMatch(halfTime: 900f).PlayUntil(
        engineStates.PLAYER_IN_CONTROL,
        match =>
            match.nextEngineState == engineStates.PLAYER_IN_CONTROL
            && match.nextTeamInPlay == match.teamInPlay
            && match.nextPlayerOnBall != match.playerOnBall
            && match.nextStateTime - match.time > 1f
            && match.teams.Any(team =>
                team.players.Values.Any(player => !player.isPOB() && !player.isNextPOB() && v3d.length(player.getVelocity(0f)) > 5.5f)
            )
    );

    [Fact]
    public void A_receiver_looks_at_the_passer_just_before_the_ball_comes()
    {
        var team = match.teams[(int)match.teamInPlay];
        cPlayer passer = team.players[match.playerOnBall],
            receiver = team.players[match.nextPlayerOnBall];
        // Half a second before the ball arrives. The wait for more than 1 s keeps this moment in
        // the future.
        float late = match.nextStateTime - match.time - 0.5f;
        Assert.Equal(cRot.vectorToAngle(receiver.getPosition(late), passer.getPosition(late)), receiver.oldGetRotation(late), 0.001f);
    }

    [Fact]
    public void Who_runs_looks_ahead_and_everyone_else_at_the_ball()
    {
        int running = 0,
            standing = 0;
        foreach (var player in match.teams.SelectMany(team => team.players.Values))
        {
            // The man on the ball, the receiver and those on the ground are not bound by this
            // rule.
            if (player.isOnGround(0f) || player.isPOB() || player.isNextPOB())
                continue;
            v3d speed = player.getVelocity(0f),
                later = player.getVelocity(0.3f);
            bool fast = v3d.length(speed) > 5f || v3d.length(later) > 5f;
            // Angle 0 looks along negative y and a quarter turn along positive x, hence the
            // swapped arguments. Goalkeepers watch the ball even when they run.
            float expected =
                fast && !player.IsGoalkeeper
                    ? Trig.Atan2(speed.vx, -speed.vy)
                    : cRot.vectorToAngle(player.getPosition(0f), match.ball.getPosition(0f));
            // The difference is clamped because angles a full turn apart mean the same direction.
            Assert.Equal(0f, cRot.clamp(expected - player.oldGetRotation(0f)), 0.001f);
            _ = fast ? running++ : standing++;
        }
        // Without this the loop could pass with one of the two cases missing.
        Assert.True(running > 0 && standing > 3);
    }
}
