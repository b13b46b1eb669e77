namespace ME;

/// <summary>Two players who would overlap in the picture.</summary>
public sealed class cCollisionPair
{
    /// <summary>Whether they still overlap in the picture being made.</summary>
    public bool active;

    /// <summary>The gap between them, from the second to the first, in the last picture.</summary>
    public v3d shown;
}
