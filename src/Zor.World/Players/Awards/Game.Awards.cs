namespace Zor.World;

public partial class Game
{
    public List<int> FirstSeasonGoal50 { get; set; } = [];
}
