namespace Zor.World;

/// <summary>Any screen that needs nothing but its number.</summary>
public sealed class ChangeScreenGenericCommand(int screenID) : ChangeScreenCommand
{
    public override int ScreenID => screenID;

    public override void Execute() => Open(ScreenID);
}
