namespace ME;

/// <content>The ball as it comes to him: a ricochet of a tackle, or a touch that takes the pace off it.</content>
public sealed partial class cPlayer
{
    public cPlan? checkTackle(cDecisionResult decisionResult, float interval) => throw new NotImplementedException();

    /// <summary>How the ball comes to him, if it needs a first touch at all.</summary>
    public cControlInfo? getControlInfo(float interval) => throw new NotImplementedException();

    public cPlan? checkBallControl(cDecisionResult decisionResult, cControlInfo info, float interval) => throw new NotImplementedException();
}
