namespace Zor.World;

/// <summary>The results of the last match day, shown while the days go on.</summary>
public sealed class ChangeScreenResultsCommand_Delay : ChangeScreenCommand
{
    public override int ScreenID => Constants.MATCHDAY_RESULTS_SCREEN;

    /// <summary>Shows the panel, and marks the page as shown so that the match day goes on from there.</summary>
    public override void Execute()
    {
        GameLoopController.Instance.Page = ScreenID;
        Shell.Current.ShowMatchdayPanel(Game.GetInstance().g_season.Schedule.GetPlayedScheduleIndex());
    }
}
