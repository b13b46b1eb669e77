namespace ME;

/// <content>What a pass along the ground is worth.</content>
public sealed partial class cPlayer
{
    public cPlan? getBestPassScore(
        cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, bool allowTurn, specialShotTypes specialType, float interceptTime, float interval) => throw new NotImplementedException();
}
