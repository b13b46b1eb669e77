namespace Zor.World;

/// <remarks>
/// How far an event has come. Saves keep only these values, so the classes of events give them names instead of having their own fields.
/// </remarks>
public abstract partial class RandomGameEvent
{
    /// <summary>One of the <see cref="EventTypes"/>.</summary>
    public int EventID { get; set; }

    public string EventName { get; set; } = "";

    public DateTime EventStartDate { get; set; }

    /// <summary>The end of the time for the present step: at first for an answer, later perhaps for a promise.</summary>
    public DateTime TimeOutDate { get; set; }

    public DateTime LastUpdated { get; set; }

    public int CurrentNodeID { get; set; }

    /// <summary>The id of the message with which the event began.</summary>
    public int EventMessageID { get; set; } = -1;

    /// <summary>In an event about a player, his id.</summary>
    public int Int1 { get; set; }

    public int Int2 { get; set; }

    public int Int3 { get; set; }

    public int Int4 { get; set; }

    public bool Bool1 { get; set; }

    public DateTime DateTime1 { get; set; }

    public DateTime DateTime2 { get; set; }

    public DateTime DateTime3 { get; set; }

    /// <summary>The answers between which the user may choose.</summary>
    public List<string> StoredOptionTexts { get; set; } = [];

    public List<int> StoredOptionIDs { get; set; } = [];
}
