namespace Zor.World;

public partial class App
{
    /// <summary>The pages that the way back leads through, oldest first, each with the subject it was opened for.</summary>
    public List<(int ScreenID, object? Options)> screenStack { get; set; } = [];

    /// <summary>Removes the pages around the user's match from the way back, because they are of no use once it is over.</summary>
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
