namespace ME;

/// <summary>Two players who are in each other's way on the screen.</summary>
public sealed class cCollisionPair
{
    /// <summary>Still so at the latest look.</summary>
    public bool active;

    /// <summary>From the second of them to the first, as they were last shown.</summary>
    public v3d shown;
}
