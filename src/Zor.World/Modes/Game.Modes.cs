namespace Zor.World;

public partial class Game
{
    public CreateClubGameOverManager CaCGameOverManager { get; set; } = new();
}
