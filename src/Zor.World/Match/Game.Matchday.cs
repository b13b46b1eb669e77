namespace Zor.World;

public partial class Game
{
    public Matchday Matchday { get; set; } = new();
}
