namespace Zor.World;

/// <summary>An event that has begun, for developers who look into a save.</summary>
public sealed class EventDebugData
{
    /// <summary>The kind of event.</summary>
    public string EventID { get; set; } = "";

    public int PlayerID { get; set; }

    public DateTime StartDate { get; set; }
}
