namespace Zor.World;

/// <summary>An assignment of a scout, and once it has ended, his report.</summary>
public sealed class ScoutSearch
{
    public string searchid { get; set; } = "";

    public int staffid { get; set; }

    public DateTime datestart { get; set; } = DateTime.MinValue;

    /// <summary>When the assignment ended; the maximum date while the scout is out.</summary>
    public DateTime dateend { get; set; } = DateTime.MaxValue;

    public int type { get; set; }

    /// <summary>The id of the player to look at. For one of the user's own players the scouting level at that time follows.</summary>
    public int[] id { get; set; } = [0, 0, 0];

    /// <summary>Positions as flags, 0 for any.</summary>
    public int positions { get; set; }

    public int roleID { get; set; }

    public bool[] scoutfor { get; set; } = [false, false, false];

    public List<AttributeSearch> attributes { get; set; } = [];

    /// <summary>The lowest and highest age; 0 for any.</summary>
    public int[] age { get; set; } = [0, 0];

    /// <summary>The lowest and highest value; 0 for any.</summary>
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

    /// <summary>Whether a scout is working on it. Estimates of own players have no end date, but need no scout.</summary>
    public bool IsRunning => dateend == DateTime.MaxValue && Kind != ScoutAssignmentTypes.OwnPlayer;

    public bool IsReport => dateend != DateTime.MaxValue;
}
