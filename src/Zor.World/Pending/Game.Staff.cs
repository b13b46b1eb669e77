namespace Zor.World;

public partial class Game
{
    public OrderedDictionary<int, Staff> g_staffdata { get; } = [];

    /// <summary>Moves of staff, oldest first.</summary>
    public List<TransferBid> g_stafftransferbids { get; } = [];
}
