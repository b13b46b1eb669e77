namespace Zor.World;

/// <summary>The page on which the user chooses the squad of his national team.</summary>
public sealed class ChangeScreenInternationalSquadSelectionCommand : ChangeScreenCommand
{
    public override int ScreenID => Constants.INTERNATIONAL_SQUAD_SELECTION_SCREEN;

    public override void Execute()
    {
        Shell.Mode = GameMode.International;
        Open(Constants.INTERNATIONAL_OVERVIEW_SCREEN);
        Shell.Current.ShowModal(GameModal.InternationalSquadSelection);
    }
}
