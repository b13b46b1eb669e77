namespace Zor.World;

/// <summary>The results of the last match day.</summary>
public sealed class ChangeScreenResultsCommand : ChangeScreenCommand
{
    public override int ScreenID => Constants.MATCHDAY_RESULTS_SCREEN;

    public override void Execute() => Open(ScreenID, Game.GetInstance().g_season.Schedule.GetPlayedScheduleIndex());
}
