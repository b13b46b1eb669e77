namespace ME;

/// <content>What a long ball or a ball into space is worth.</content>
public sealed partial class cPlayer
{
    /// <summary>Whether there is anybody to play it to.</summary>
    public bool getLongBallScore(
        cDecisionResult decisionResult, specialShotTypes shotType, cPlanData planData, cControlInfo? controlInfo, float interceptTime, float interval) => throw new NotImplementedException();

    public void getSpaceBallScore(
        cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, DecisionConfig config, float interceptTime, float interval) => throw new NotImplementedException();
}
