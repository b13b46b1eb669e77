namespace Zor.World;

public partial class Game
{
    public PlayerConcernsScheduler playerConcernsScheduler { get; set; } = new();
}
