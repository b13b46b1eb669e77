namespace Zor.World;

public partial class App
{
    /// <summary>The pages that lead back, oldest first, each with what it was opened for.</summary>
    public List<(int ScreenID, object? Options)> screenStack { get; set; } = [];

    public TasklistManager g_taskListManager { get; set; } = new();
}
