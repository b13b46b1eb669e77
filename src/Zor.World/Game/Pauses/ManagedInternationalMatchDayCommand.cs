namespace Zor.World;

/// <summary>The national team has a match: the window turns to national teams.</summary>
public sealed class ManagedInternationalMatchDayCommand : ChangeScreenCommand
{
    public override int ScreenID => Constants.INTERNATIONAL_OVERVIEW_SCREEN;

    public override void Execute()
    {
        if (Shell.Mode == GameMode.International)
            return;
        Shell.Mode = GameMode.International;
        Open(ScreenID);
    }
}
