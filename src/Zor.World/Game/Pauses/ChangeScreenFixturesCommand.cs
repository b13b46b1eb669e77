namespace Zor.World;

/// <summary>The matches that come next.</summary>
public sealed class ChangeScreenFixturesCommand : ChangeScreenCommand
{
    public override int ScreenID => Constants.MATCHDAY_RESULTS_SCREEN;

    public override void Execute() => Open(ScreenID, Game.GetInstance().g_season.Schedule.GetUnplayedScheduleIndex());
}
