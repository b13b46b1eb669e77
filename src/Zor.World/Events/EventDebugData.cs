namespace Zor.World;

/// <summary>A question with which a player has come to the user lately, or wants to come.</summary>
public sealed class EventDebugData
{
    /// <summary>The name of the kind of event.</summary>
    public string EventID { get; set; } = "";

    public int PlayerID { get; set; }

    /// <summary>The minimum date while it waits for its turn.</summary>
    public DateTime StartDate { get; set; }

    public bool IsWaiting => StartDate == DateTime.MinValue;
}
