/*
 * Adds a clip for a touch with the knee, chest or head after the touch has been played.
 * CheckAndInsertControlAnim looks at the first action of the current plan and passes a control or
 * deflection to HandleControlAnimation. That reads what NoteTouch stored about speed, time and
 * place, picks a clip by height, speed and side, and adds it unless it would overlap another.
 */
namespace ME;

/// <content>Chooses the animation with which he brings the ball under control.</content>
public sealed partial class cPlayer
{
    /// <summary>
    /// Used for the overlap test only. It holds all the clips that ChooseControlAnimation can
    /// return besides NONE, so a clip added there belongs here too.
    /// </summary>
    private static ReadOnlySpan<PlayerAnimation> ControlAnimations =>
        [
            PlayerAnimation.STANDING_HEADER,
            PlayerAnimation.HEADER,
            PlayerAnimation.CONTROL_KNEE_90DEG,
            PlayerAnimation.CONTROL_KNEE_FWD,
            PlayerAnimation.CONTROL_RUNNING_KNEE_90DEG,
            PlayerAnimation.CONTROL_RUNNING_KNEE_FWD,
            PlayerAnimation.CONTROL_CHEST_90DEG,
            PlayerAnimation.CONTROL_CHEST_FWD,
            PlayerAnimation.CONTROL_RUNNING_CHEST_90DEG,
            PlayerAnimation.CONTROL_RUNNING_CHEST_FWD,
            PlayerAnimation.CONTROL_HEAD_90DEG,
            PlayerAnimation.CONTROL_HEAD_FWD,
            PlayerAnimation.CONTROL_RUNNING_HEAD_90DEG,
            PlayerAnimation.CONTROL_RUNNING_HEAD_DOWN_FWD,
            PlayerAnimation.CONTROL_RUNNING_OUTSIDEFOOT_LOW_90DEG,
            PlayerAnimation.CONTROL_CHEST_BACKWARD,
            PlayerAnimation.JUMPING_HEADER,
        ];

    /// <summary>Shows the touch that his plan began with, one state after it.</summary>
    public void CheckAndInsertControlAnim()
    {
        // A missing plan or an empty action list simply does not match, and a touch later in the
        // plan is ignored.
        if (match.plan is { actions: [{ type: cAction.Type.CONTROL or cAction.Type.DEFLECTION } first, ..] })
            HandleControlAnimation(first);
    }

    public void HandleControlAnimation(cAction action)
    {
        // NoteTouch wrote these values into engineStateInfo during the touch, so they are read
        // from the previous state here. Without a note, the current speed, time and ball position
        // stand in.
        var touch = match.prevEngineStateInfo;
        v3d ballPos = match.ball.getPosition(0f);
        // NoteTouch stores the speed already squared, so the fallback is squared as well.
        float speedSquared = touch?.playervel ?? v3d.lengthSquared(getVelocity(0f));
        float time = touch?.controltime ?? match.time;
        // The direction from the ball now to where the touch was noted to leave it.
        float angle = cRot.vectorToAngle(ballPos, touch?.controlpos ?? ballPos);
        // Slow means a squared speed up to 0.3, about 0.55 unsquared. A knee-high ball with 0.25
        // and an angle of -0.6 gives CONTROL_KNEE_90DEG. Head balls above 2 give JUMPING_HEADER
        // whatever the speed or side, because that case is tested before the other head cases.
        var animation = ChooseControlAnimation(action, slow: speedSquared <= 0.3f, fromSide: MathF.Abs(angle) > 0.5f);
        if (animation == PlayerAnimation.NONE || WillPlayerAnimationOverlapOthers(animation, ControlAnimations, time))
            return;
        // time is on the match clock, but the ball is asked for seconds from now. With the clock
        // at 100, a touch at 100.4 and contact 0.2 into the clip, contact is 0.6.
        float contact = time - match.time + soccerEngine.clips.GetClipContactPointTime(animation);
        v3d? target = touch?.controltarget;
        // Without a noted target the flag stays false and the default position is passed. With
        // one, the left foot or an angle above 0.5 sets it; -0.6 alone does not.
        AddPlayerAnimation(
            CreateAnimation(
                animation,
                time,
                target is not null && (UsingLeftFoot || angle > 0.5f),
                target ?? default,
                match.ball.getPosition(contact)
            )
        );
    }

    /// <summary>A touch with the foot needs no clip of its own.</summary>
    private static PlayerAnimation ChooseControlAnimation(cAction action, bool slow, bool fromSide) =>
        (action.height, slow, fromSide) switch
        {
            (controlHeight.KNEE, true, true) => PlayerAnimation.CONTROL_KNEE_90DEG,
            (controlHeight.KNEE, true, false) => PlayerAnimation.CONTROL_KNEE_FWD,
            (controlHeight.KNEE, false, true) => PlayerAnimation.CONTROL_RUNNING_KNEE_90DEG,
            (controlHeight.KNEE, false, false) => PlayerAnimation.CONTROL_RUNNING_KNEE_FWD,
            (controlHeight.CHEST, true, true) => PlayerAnimation.CONTROL_CHEST_90DEG,
            (controlHeight.CHEST, true, false) => PlayerAnimation.CONTROL_CHEST_FWD,
            (controlHeight.CHEST, false, true) => PlayerAnimation.CONTROL_RUNNING_CHEST_90DEG,
            (controlHeight.CHEST, false, false) => PlayerAnimation.CONTROL_RUNNING_CHEST_FWD,
            (controlHeight.HEAD, _, _) when action.ballPosY > 2f => PlayerAnimation.JUMPING_HEADER,
            (controlHeight.HEAD, true, true) => PlayerAnimation.CONTROL_HEAD_90DEG,
            (controlHeight.HEAD, true, false) => PlayerAnimation.CONTROL_HEAD_FWD,
            (controlHeight.HEAD, false, true) => PlayerAnimation.CONTROL_RUNNING_HEAD_90DEG,
            (controlHeight.HEAD, false, false) => PlayerAnimation.CONTROL_RUNNING_HEAD_DOWN_FWD,
            _ => PlayerAnimation.NONE,
        };
}
