namespace Zor.World;

/// <summary>The page for squad numbers, opened when a player in the line-up has none yet.</summary>
public sealed class ChangeScreenSquadNumbersCommand : ChangeScreenCommand
{
    public override int ScreenID => Constants.MATCH_PREVIEW_SCREEEN;

    public override void Execute() => Shell.Current.ShowModal(GameModal.SquadNumbers);
}
