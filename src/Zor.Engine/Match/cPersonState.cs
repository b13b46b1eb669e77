namespace ME;

/// <summary>What a saved state of the match holds of a person.</summary>
public sealed class cPersonState
{
    public cRun run { get; } = new();

    public cRot rot { get; } = new();

    public float effort { get; set; }

    /// <summary>His lines over the match from the state's start on, for going back to its end.</summary>
    public SectionList<cRunSection> newRun { get; } = new();

    public float newRunStop { get; set; }

    public SectionList<cIndySection> indyList { get; } = new();
}
