namespace Zor.World;

public partial class Game
{
    public ScoutManager g_scoutManager { get; set; } = new();
}
