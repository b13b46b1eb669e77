namespace ME;

/// <summary>The limits within which shots and set pieces are judged: metres, radians or shares.</summary>
public sealed class cAiDefines
{
    public float crossFKDistX = 20f;
    public float crossFKDistY = 25f;
    public float directFKDistMin = 25f;
    public float directFKDistMax = 30f;
    public float maxHeightKick = 0.2f;
    public float maxHeightVolley = 0.8f;
    public float maxHeightDivingHeader = 1.2f;
    public float maxDistTapIn = 2f;
    public float outPostTapIn = 1f;
    public float inPostAimTapIn = 1f;
    public float noCurlDistX = 5f;
    public float maxDistPlaced = 20f;
    public float maxDistShot = 30f;
    public float maxDistVolley = 20f;
    public float maxAboveHeadHeader = 0.3f;
    public float maxDistHeader = 12f;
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
    public float maxShotErrPower = 0.5f;
    public float percShotsOutBox = 0.45f;
    public float shotsOutBoxOffTarget = 0.45f;
    public float shotsOutBoxBlocked = 0.31f;
    public float shotsOutBoxSaved = 0.21f;
    public float shotsOutBoxScored = 0.03f;
    public float shotsOutsideBoxSavedMin = 0.7f;
    public float shotsOutisdeBoxSavedMax = 1f;
    public float maxTackleReachDistance = 1f;
    public float challengeWinChance = 0.2f;
}
