namespace Zor.World;

/// <remarks>How far an event has come. This is all that a save keeps of it, so that a class gives names to these values and has no fields of its own.</remarks>
public abstract partial class RandomGameEvent
{
    /// <summary>One of the <see cref="EventTypes"/>.</summary>
    public int EventID { get; set; }

    public string EventName { get; set; } = "";

    public DateTime EventStartDate { get; set; }

    /// <summary>Until when the current step waits: first for an answer, later perhaps for a promise.</summary>
    public DateTime TimeOutDate { get; set; }

    public DateTime LastUpdated { get; set; }

    public int CurrentNodeID { get; set; }

    /// <summary>The message that began it.</summary>
    public int EventMessageID { get; set; } = -1;

    /// <summary>Of an event about a player his id.</summary>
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
