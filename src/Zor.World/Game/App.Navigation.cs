namespace Zor.World;

public partial class App
{
    /// <summary>The pages that lead back, oldest first, each with what it was opened for.</summary>
    public List<(int ScreenID, object? Options)> screenStack { get; set; } = [];

    /// <summary>The pages that lead to the user's match lead nowhere once it is over.</summary>
    public void ForgetMatchPages() =>
        screenStack.RemoveAll(page =>
            page.ScreenID
                is Constants.MATCHDAY_RESULTS_SCREEN
                    or Constants.TACTICS_SCREEN
                    or Constants.MATCH_PREVIEW_SCREEEN
                    or Constants.MATCH_SCREEN
        );

    public TasklistManager g_taskListManager { get; set; } = new();
}
