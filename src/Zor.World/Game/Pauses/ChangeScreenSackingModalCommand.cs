namespace Zor.World;

/// <summary>The board has dismissed the user.</summary>
public sealed class ChangeScreenSackingModalCommand : ChangeScreenCommand
{
    public override int ScreenID => Constants.SACKING_SCREEN;

    public override void Execute() => Shell.Current.ShowModal(GameModal.Sacked);
}
