namespace Zor.World;

/// <summary>Somebody in the line-up has no squad number yet.</summary>
public sealed class ChangeScreenSquadNumbersCommand : ChangeScreenCommand
{
    public override int ScreenID => Constants.MATCH_PREVIEW_SCREEEN;

    public override void Execute() => Shell.Current.ShowModal(GameModal.SquadNumbers);
}
