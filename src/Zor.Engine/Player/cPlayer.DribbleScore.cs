namespace ME;

/// <content>What a dribble is worth.</content>
public sealed partial class cPlayer
{
    public void getDribbleScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, float interval) => throw new NotImplementedException();

    /// <summary>A direction for a dribble when there is nothing better to do.</summary>
    public v3d findBestDribble(ref float dribbleScore, float interval) => throw new NotImplementedException();
}
