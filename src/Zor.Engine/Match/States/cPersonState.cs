namespace ME;

/// <summary>What a saved state of the match holds of a person.</summary>
public sealed class cPersonState
{
    public cRun run { get; } = new();

    public cRot rot { get; } = new();

    public float effort { get; set; }
}
