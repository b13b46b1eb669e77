namespace ME;

/// <summary>How an option on the ball was scored, man by man, for the view that shows decisions.</summary>
public sealed class cDecisionData(cPlayer player)
{
    public readonly cPlayerSpecificDecisionData self = new() { player = player };
    public v3d passRecieverPosition;
    public readonly List<cPlayerSpecificDecisionData> players = [];
    public readonly cCrossDecisionData crossData = new();
    public readonly List<cDecisionLine> decisionLines = [];
    public readonly List<AttributeType> attributesInvolved = [];
    public readonly List<TacticsInstType> tacticsInvolved = [];
    public cSpaceBallData? spaceBallData;
    public cShootDecisionData? shootData;
    public cDribbleDecisionData? dribbleData;
    public cOffBallRunData? runData;

    /// <summary>Whether a position lies on the wanted side of a limit.</summary>
    public static bool AddPitchPosCheck(float pos, cDecisionOperator operation, float limit, bool absoluteValue)
    {
        if (absoluteValue)
            pos = MathF.Abs(pos);
        return operation == cDecisionOperator.LESS_THAN ? pos < limit : pos > limit;
    }
}
