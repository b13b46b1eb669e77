namespace Zor.World;

/// <summary>A question that a player has lately asked the user, or still wants to ask him.</summary>
public sealed class EventDebugData
{
    /// <summary>The name of the kind of event.</summary>
    public string EventID { get; set; } = "";

    public EventTypes Type => Enum.Parse<EventTypes>(EventID);

    public int PlayerID { get; set; }

    /// <summary>The minimum date while the player still waits to ask.</summary>
    public DateTime StartDate { get; set; }

    public bool IsWaiting => StartDate == DateTime.MinValue;
}
