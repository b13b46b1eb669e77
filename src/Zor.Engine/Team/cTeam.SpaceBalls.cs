namespace ME;

/// <content>Into which space a ball could be played, and for whom.</content>
public sealed partial class cTeam
{
    public List<cSpaceBallResult> spaceBallScore(
        cPlayer kicker, float threshold, cDecisionData? decisionData, cControlInfo? controlInfo, DecisionConfig config, float interceptTime, float interval) => throw new NotImplementedException();

    /// <summary>Nobody runs flat out after a ball that is still in the air.</summary>
    public void SetSpaceBallInterceptSpeeds() => throw new NotImplementedException();
}
