namespace Zor.World;

/// <summary>A question that a player has lately asked the user, or still wants to ask him.</summary>
public sealed class EventDebugData
{
    private EventTypes? type;

    /// <summary>The name of the kind of event.</summary>
    public string EventID { get; set; } = "";

    /// <summary>The kind of event. Its name is only looked up once, since waiting questions are checked every hour.</summary>
    public EventTypes Type => type ??= Enum.Parse<EventTypes>(EventID);

    public int PlayerID { get; set; }

    /// <summary>The minimum date while the player still waits to ask.</summary>
    public DateTime StartDate { get; set; }

    public bool IsWaiting => StartDate == DateTime.MinValue;
}
