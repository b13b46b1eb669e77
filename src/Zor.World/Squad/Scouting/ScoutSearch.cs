namespace Zor.World;

/// <summary>An assignment of a scout, and with its end his report.</summary>
public sealed class ScoutSearch
{
    public string searchid { get; set; } = "";

    public int staffid { get; set; }

    public DateTime datestart { get; set; } = DateTime.MinValue;

    /// <summary>The maximum date until the scout is back.</summary>
    public DateTime dateend { get; set; } = DateTime.MaxValue;

    public int type { get; set; }

    /// <summary>The player who is looked at. For an own player also how good the scouts were then.</summary>
    public int[] id { get; set; } = [0, 0, 0];

    /// <summary>Positions as flags, 0 for any.</summary>
    public int positions { get; set; }

    public int roleID { get; set; }

    public bool[] scoutfor { get; set; } = [false, false, false];

    public List<AttributeSearch> attributes { get; set; } = [];

    /// <summary>From and to; 0 for any.</summary>
    public int[] age { get; set; } = [0, 0];

    /// <summary>From and to, as age.</summary>
    public int[] value { get; set; } = [0, 0];

    public int contractLength { get; set; }

    public int transferStatus { get; set; } = -1;

    public int league { get; set; }

    public int country { get; set; }

    public int club { get; set; }

    public int nationality { get; set; }

    public List<int> countries { get; set; } = [];

    /// <summary>Empty until the scout is back.</summary>
    public List<ScoutSearchPlayer> results { get; set; } = [];

    public bool viewed { get; set; }

    public bool deleted { get; set; }

    public ScoutAssignmentTypes Kind => (ScoutAssignmentTypes)type;

    /// <summary>Whether a scout is out for it. Estimates of own players never end, and nobody is.</summary>
    public bool IsRunning => dateend == DateTime.MaxValue && Kind != ScoutAssignmentTypes.OwnPlayer;

    public bool IsReport => dateend != DateTime.MaxValue;
}
