namespace ME;

/// <content>What it is worth to get the ball away from the own goal.</content>
public sealed partial class cPlayer
{
    public void getClearanceScore(
        cDecisionResult decisionResult, specialShotTypes shotType, cPlanData planData, cControlInfo? controlInfo, float interceptTime, float interval) => throw new NotImplementedException();
}
