namespace Zor.World;

/// <summary>The draw of a continental competition.</summary>
public sealed class ChangeScreenContinentalDrawCommand(Competition continentalComp) : ChangeScreenCommand
{
    public Competition ContinentalComp => continentalComp;

    public override int ScreenID => Constants.CUP_DRAW_SCREEN;

    public override void Execute() => Open(ScreenID, ContinentalComp);
}
