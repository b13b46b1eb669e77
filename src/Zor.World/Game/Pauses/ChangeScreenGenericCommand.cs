namespace Zor.World;

/// <summary>A page that needs nothing but its number.</summary>
public sealed class ChangeScreenGenericCommand(int screenID) : ChangeScreenCommand
{
    public override int ScreenID => screenID;

    public override void Execute() => Open(ScreenID);
}
