namespace Zor.World;

/// <summary>What the user tells a scout to look for. Options that are not set allow any player.</summary>
public sealed class ScoutingOptions
{
    /// <summary>Positions, of which a player must be able to play one.</summary>
    public List<PlayerPosition> positions { get; set; } = [];

    public int roleID { get; set; }

    /// <summary>The lowest and highest age.</summary>
    public int[] age { get; set; } = [0, 0];

    /// <summary>The lowest and highest value.</summary>
    public int[] value { get; set; } = [0, 0];

    /// <summary>The most months that may be left of his contract.</summary>
    public int contractLength { get; set; }

    public ScoutTransferStatus transferStatus { get; set; }

    public int league { get; set; }

    /// <summary>The countries in which he plays.</summary>
    public List<int> country { get; set; } = [];

    public int nationality { get; set; }
}
