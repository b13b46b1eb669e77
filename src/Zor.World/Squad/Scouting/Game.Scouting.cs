namespace Zor.World;

public partial class Game
{
    public ScoutManager g_scoutManager { get; set; } = new();

    /// <summary>By player.</summary>
    public OrderedDictionary<int, CoachReport> g_coachReports { get; set; } = [];
}
