namespace Zor.World.Tests;

/// <summary>Draws the real world, changes it, and lists what the check finds in its built files.</summary>
public sealed class TrialWorld : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("zor24-world-").FullName;

    public TrialWorld(Action<WorldSource> change)
    {
        DataFolder.Open(Path.Combine(folder, "data"));
        Settings.Close();
        var source = WorldBuilder.Draw(WorldFolders.Sources!);
        change(source);
        string built = Path.Combine(folder, "built");
        WorldBuilder.Write(source, built);
        using var world = WorldCheck.Open(built);
        Findings = WorldCheck.Run(world.Game);
    }

    public IReadOnlyList<WorldFinding> Findings { get; }

    public void Dispose()
    {
        Settings.Close();
        Directory.Delete(folder, recursive: true);
    }
}
