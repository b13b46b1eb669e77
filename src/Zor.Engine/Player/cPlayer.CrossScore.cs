namespace ME;

/// <content>What a cross is worth.</content>
public sealed partial class cPlayer
{
    public void getCrossScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, float interval) => throw new NotImplementedException();

    /// <summary>A cross to whoever will be best placed in the box; nothing when nobody is there.</summary>
    public cPlan? crossBall(float xoffset, cDecisionData? decisionData, float interval) => throw new NotImplementedException();
}
