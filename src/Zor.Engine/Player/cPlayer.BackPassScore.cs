namespace ME;

/// <content>What a pass to the side or back is worth.</content>
public sealed partial class cPlayer
{
    public cPlan? getBackPassScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, float interceptTime, float interval) => throw new NotImplementedException();
}
