namespace ME;

/// <content>What a shot is worth.</content>
public sealed partial class cPlayer
{
    public void getShotScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, float interval) => throw new NotImplementedException();
}
