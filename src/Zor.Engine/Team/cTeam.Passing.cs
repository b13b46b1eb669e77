namespace ME;

/// <content>Finds men to whom a man on the ball could play it over a distance. The searches are in the folder Passing.</content>
public sealed partial class cTeam
{
    private readonly SpaceBallSearch spaceBalls;
    private readonly LongBallSearch longBalls;

    /// <summary>The options worth more than a threshold, each better than the one before; the next search writes over them.</summary>
    public List<cSpaceBallResult> spaceBallScore(
        cPlayer kicker,
        float threshold,
        cControlInfo? controlInfo,
        DecisionConfig config,
        float interceptTime,
        float interval
    ) => spaceBalls.spaceBallScore(kicker, threshold, controlInfo, config, interceptTime, interval);

    public cLongBallResult? longBallScore(cPlayer kicker, specialShotTypes kickType, cControlInfo? controlInfo, float interval) =>
        longBalls.longBallScore(kicker, kickType, controlInfo, interval);
}
