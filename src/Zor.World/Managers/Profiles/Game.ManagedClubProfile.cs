namespace Zor.World;

public partial class Game
{
    public ManagedClubProfile ManagedClubProfile { get; set; } = new();
}
