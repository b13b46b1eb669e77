namespace Zor.World;

/// <summary>What the user sees next when the calendar has stopped for him.</summary>
public abstract class ChangeScreenCommand
{
    /// <summary>Decides how much this matters; the greater matter is shown.</summary>
    public abstract int ScreenID { get; }

    public abstract void Execute();
}
