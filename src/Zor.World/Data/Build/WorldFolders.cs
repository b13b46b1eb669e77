namespace Zor.World;

/// <summary>Where the world's sources and its built files lie while the game runs from its repository.</summary>
public static class WorldFolders
{
    public static string? Sources => Assets.Repository is { } root ? Path.Combine(root, "content", "world") : null;

    /// <summary>Where reports about the world go.</summary>
    public static string Reports => Assets.Repository is { } root ? Path.Combine(root, "artifacts") : "";

    public static string? Built => Assets.Repository is { } root ? Path.Combine(root, "artifacts", "world") : null;
}
