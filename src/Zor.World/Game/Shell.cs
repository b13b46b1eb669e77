namespace Zor.World;

/// <summary>Gives the rules of the world access to the window.</summary>
public static class Shell
{
    /// <summary>The open window. Until there is one, calls are written to the log.</summary>
    public static IShell Current { get; set; } = new HeadlessShell();

    /// <summary>Whether the window shows clubs or national teams.</summary>
    public static GameMode Mode { get; set; }
}
