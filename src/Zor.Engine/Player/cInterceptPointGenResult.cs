namespace ME;

/// <summary>Who gets to a flight of the ball first, and who contests it.</summary>
public sealed class cInterceptPointGenResult
{
    public cPlayer? player0;
    public cPlayer? player1;
    public int index0;
    public int index1;

    public v3d[] ballPoints = [];

    /// <summary>Where the ball left the pitch, when nobody got there.</summary>
    public cCollisionInfo? collInfo;

    /// <summary>By how little the opponents missed the ball.</summary>
    public float minInterceptDist;

    /// <summary>Clears the last answer.</summary>
    internal void Start(v3d[] points)
    {
        player0 = player1 = null;
        index0 = index1 = 0;
        ballPoints = points;
        collInfo = null;
        minInterceptDist = -10000f;
    }
}
