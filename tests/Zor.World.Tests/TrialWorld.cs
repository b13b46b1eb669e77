namespace Zor.World.Tests;

/// <summary>The faults that the check finds in a built world: in the real one, or in a copy that a test has changed.</summary>
public sealed class TrialWorld : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("zor24-world-").FullName;

    public TrialWorld(Action<WorldSource> change)
    {
        var source = WorldBuilder.Draw(WorldFolders.Sources!);
        change(source);
        string built = Path.Combine(folder, "built");
        WorldBuilder.Write(source, built);
        Findings = Check(built);
    }

    public TrialWorld(RealWorld real) => Findings = Check(real.Files);

    public IReadOnlyList<WorldFinding> Findings { get; }

    public void Dispose()
    {
        Settings.Close();
        Directory.Delete(folder, recursive: true);
    }

    private List<WorldFinding> Check(string built)
    {
        DataFolder.Open(Path.Combine(folder, "data"));
        Settings.Close();
        using var world = WorldCheck.Open(built);
        return WorldCheck.Run(world.Game);
    }
}
