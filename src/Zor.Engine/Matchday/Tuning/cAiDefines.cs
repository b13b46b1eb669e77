namespace ME;

/// <summary>The limits within which shots and set pieces are judged: metres, radians or shares.</summary>
public sealed class cAiDefines
{
    public float maxHeightKick = 0.2f;
    public float maxHeightVolley = 0.8f;
    public float maxHeightDivingHeader = 1.2f;
    public float maxDistTapIn = 2f;
    public float outPostTapIn = 1f;
    public float inPostAimTapIn = 1f;
    public float maxDistPlaced = 20f;
    public float maxShotDist = 28f;
    public float maxShotWidth = 15f;
    public float maxHeaderDist = 12f;
    public float maxHeaderWidth = 9f;
    public float narrowShotDist = 2f;
    public float narrowShotAllowedWidth = 8f;
    public float neverShootNarrowDist = 0.3f;
    public float maxShotErrH = 0.3926991f;
    public float maxShotErrV = 0.19634955f;
    public float maxHeadedShotErrV = 0.5235988f;
}
