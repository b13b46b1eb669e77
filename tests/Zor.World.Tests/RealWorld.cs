using Zor.World.Tests;

[assembly: AssemblyFixture(typeof(RealWorld))]

namespace Zor.World.Tests;

/// <summary>The repository's own world, drawn and written once for all tests; they load it and leave its files alone.</summary>
public sealed class RealWorld : IDisposable
{
    private readonly Lazy<string> files = new(() =>
    {
        string folder = Directory.CreateTempSubdirectory("zor24-real-").FullName;
        WorldBuilder.Build(WorldFolders.Sources!, folder);
        return folder;
    });

    public string Files => files.Value;

    public void Dispose()
    {
        if (files.IsValueCreated)
            Directory.Delete(files.Value, recursive: true);
    }
}
