namespace ME;

/// <summary>The penalty areas as rules of play measure them: x from the own goal line to the opponents', y across from the middle.</summary>
public static class cPitch
{
    public const float PENALTY_AREA_LENGTH = 16.5f;

    /// <summary>The part of the penalty area that runs into the box lead to: not its edges.</summary>
    public static readonly cAABB PENALTY_AREA_RUN_BOUNDS = cAABB.makeAABB(87.5f, -12.65f, 104f, 12.65f);
}
