namespace Zor.World;

/// <summary>The way from the world to the window.</summary>
public static class Shell
{
    /// <summary>Writes to the log until a window opens.</summary>
    public static IShell Current { get; set; } = new HeadlessShell();
}
