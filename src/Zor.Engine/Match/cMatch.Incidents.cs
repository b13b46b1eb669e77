namespace ME;

/// <content>What the statistics are to learn of the state being made.</content>
public sealed partial class cMatch
{
    private StateIncidents incidents;

    public void RecordClearance() => incidents = incidents with { clearance = true };

    public void RecordScoop() => incidents = incidents with { scoop = true };
}
