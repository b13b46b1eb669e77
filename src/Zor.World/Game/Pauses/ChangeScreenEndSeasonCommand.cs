namespace Zor.World;

/// <summary>The review of the user's season.</summary>
public sealed class ChangeScreenEndSeasonCommand(EndOfSeasonData endOfSeasonData) : ChangeScreenCommand
{
    public override int ScreenID => Constants.END_OF_SEASON_SCREEN;

    public override void Execute()
    {
        Open(ScreenID, endOfSeasonData);
        Save.SaveData();
    }
}
