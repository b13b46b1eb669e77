namespace Zor.World;

/// <summary>What the user tells a scout to look for. Nothing set means that anybody will do.</summary>
public sealed class ScoutingOptions
{
    /// <summary>He must be able to play one of them.</summary>
    public List<PlayerPosition> positions { get; set; } = [];

    public int roleID { get; set; }

    /// <summary>From and to.</summary>
    public int[] age { get; set; } = [0, 0];

    /// <summary>From and to.</summary>
    public int[] value { get; set; } = [0, 0];

    /// <summary>The most months that his contract still runs.</summary>
    public int contractLength { get; set; }

    public ScoutTransferStatus transferStatus { get; set; }

    public int league { get; set; }

    /// <summary>Where he plays.</summary>
    public List<int> country { get; set; } = [];

    public int nationality { get; set; }
}
