namespace Zor.World;

/// <remarks>How far an event has come.</remarks>
public partial class RandomGameEvent
{
    /// <summary>The kind of event.</summary>
    public int EventID { get; set; }

    public string EventName { get; set; } = "";

    public DateTime EventStartDate { get; set; }

    public DateTime TimeOutDate { get; set; }

    public DateTime LastUpdated { get; set; }

    public int CurrentNodeID { get; set; }

    public int EventMessageID { get; set; }

    /// <summary>What the kind of event keeps here; for one about a player his id.</summary>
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
