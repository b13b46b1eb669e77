namespace ME;

/// <content>Running with the ball.</content>
public sealed partial class cPlayer
{
    /// <summary>One touch: he knocks the ball ahead and runs after it.</summary>
    public cPlayResult dribble(cActionDribble action) => throw new NotImplementedException();

    /// <summary>Puts the first touch that a dribble needs into a plan, if it needs one.</summary>
    public bool handleDribbleControl(cDecisionResult decisionResult, cPlan plan, DribbleDirection dribbleInfo, cControlInfo? info, float interval) =>
        throw new NotImplementedException();
}
