namespace ME;

/// <content>Notes what happens in the state being made that only the statistics count.</content>
public sealed partial class cMatch
{
    private StateIncidents incidents;

    public void RecordClearance() => incidents = incidents with { clearance = true };

    public void RecordScoop() => incidents = incidents with { scoop = true };
}
