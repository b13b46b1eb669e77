namespace Zor.World;

/// <summary>The way from the world to the window.</summary>
public static class Shell
{
    /// <summary>Writes to the log until a window opens.</summary>
    public static IShell Current { get; set; } = new HeadlessShell();

    /// <summary>Whether the window shows clubs or national teams.</summary>
    public static GameMode Mode { get; set; }
}
