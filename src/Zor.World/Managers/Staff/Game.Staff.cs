namespace Zor.World;

public partial class Game
{
    public OrderedDictionary<int, Staff> g_staffdata { get; set; } = [];

    /// <summary>What each of the staff can do, by the attributes of <see cref="Staff"/>.</summary>
    public OrderedDictionary<int, ArrayInt> g_staffdata_attributes { get; set; } = [];

    public int g_staffdata_nextstaffid { get; set; }

    /// <summary>The types of the staff that clubs are given; empty for the usual ones.</summary>
    public List<int> staffCreationQueue { get; set; } = [];

    /// <summary>Moves of staff, oldest first.</summary>
    public List<TransferBid> g_stafftransferbids { get; set; } = [];
}
