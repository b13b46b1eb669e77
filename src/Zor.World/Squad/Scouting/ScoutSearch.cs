namespace Zor.World;

/// <summary>What the scouts are looking for, and whom they have found.</summary>
public sealed class ScoutSearch
{
    public string searchid { get; set; } = "";

    public int staffid { get; set; }

    public DateTime datestart { get; set; }

    public DateTime dateend { get; set; }

    public int type { get; set; }

    public int[] id { get; set; } = [];

    public int positions { get; set; }

    public int roleID { get; set; }

    public bool[] scoutfor { get; set; } = [];

    public List<AttributeSearch> attributes { get; set; } = [];

    public int[] age { get; set; } = [];

    /// <summary>From and to, as age.</summary>
    public int[] value { get; set; } = [];

    public int contractLength { get; set; }

    public int transferStatus { get; set; }

    public int league { get; set; }

    public int country { get; set; }

    public int club { get; set; }

    public int nationality { get; set; }

    public List<int> countries { get; set; } = [];

    /// <summary>Empty until the scout is back.</summary>
    public List<ScoutSearchPlayer> results { get; set; } = [];

    public bool viewed { get; set; }

    public bool deleted { get; set; }
}
