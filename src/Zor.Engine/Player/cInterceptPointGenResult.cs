namespace ME;

/// <summary>Who gets to a flight of the ball first, and who contests it.</summary>
public sealed class cInterceptPointGenResult
{
    public cPlayer? player0;
    public cPlayer? player1;
    public int index0;
    public int index1;

    /// <summary>The points at which the ball could be played.</summary>
    public readonly List<int> idxList = [];
    public v3d[] ballPoints = [];

    /// <summary>Where the ball left the pitch, when nobody got there.</summary>
    public cCollisionInfo? collInfo;

    /// <summary>How near the others came.</summary>
    public float minInterceptDist;

    /// <summary>Forgets the last answer.</summary>
    internal void Start(v3d[] points)
    {
        player0 = player1 = null;
        index0 = index1 = 0;
        idxList.Clear();
        ballPoints = points;
        collInfo = null;
        minInterceptDist = -10000f;
    }
}
