namespace Zor.World;

public partial class Game
{
    /// <summary>The ids of what the user has paid for since the career was last saved.</summary>
    public List<string> PaidOrders { get; set; } = [];
}
