namespace ME;

/// <summary>How one man fared in the scoring of an option, and the arithmetic of such scores.</summary>
public sealed class cPlayerSpecificDecisionData
{
    public cPlayer? player;
    public v3d kickerPosition;
    public v3d targetPosition;
    public v3d kickerPreKickPosition;
    public v3d targetPreKickPosition;
    public string rejectReason = "";
    public bool alongGround = true;
    public bool isBestScore;
    public bool isValidScore;
    public float startingScore;
    public float radius;
    public cSpaceBallRunOffsetData? runOffsetData;
    public readonly List<cDistanceCircleData> distanceCircles = [];

    /// <summary>Multiplies a score; a factor of 0 counts only where it may wipe the score out.</summary>
    public static void MultiplyScoreValue(ref float score, float value, bool canBeZero)
    {
        if (value != 0f || canBeZero)
            score *= value;
    }
}
