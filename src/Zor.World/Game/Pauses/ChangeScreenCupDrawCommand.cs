namespace Zor.World;

/// <summary>The draw of a cup round.</summary>
public sealed class ChangeScreenCupDrawCommand(Cup cup) : ChangeScreenCommand
{
    public Cup Cup => cup;

    public override int ScreenID => Constants.CUP_DRAW_SCREEN;

    public override void Execute() => Open(ScreenID, Cup);
}
