namespace ME;

/// <summary>Two players who are in each other's way on the screen.</summary>
public sealed class cCollisionPair
{
    /// <summary>Still so at the latest look.</summary>
    public bool active;

    /// <summary>How they were last moved apart.</summary>
    public v3d lastOffset;
}
