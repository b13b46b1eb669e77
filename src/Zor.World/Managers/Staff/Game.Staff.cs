namespace Zor.World;

public partial class Game
{
    public OrderedDictionary<int, Staff> g_staffdata { get; set; } = [];

    /// <summary>The attributes of each member of staff, in the order that <see cref="Staff"/> names.</summary>
    public OrderedDictionary<int, ArrayInt> g_staffdata_attributes { get; set; } = [];

    public int g_staffdata_nextstaffid { get; set; }

    /// <summary>The types of staff that are created for clubs. When it is empty, the usual ones are.</summary>
    public List<int> staffCreationQueue { get; set; } = [];

    /// <summary>The transfers of staff, oldest first.</summary>
    public List<TransferBid> g_stafftransferbids { get; set; } = [];
}
