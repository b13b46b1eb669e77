namespace Zor.World.Tests;

/// <summary>Faults in the files of content/world are reported with the file's name, before a world is built from them.</summary>
public sealed class WorldSourceTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("zor24-sources-").FullName;

    public WorldSourceTests()
    {
        string sources = WorldFolders.Sources!;
        foreach (string file in Directory.GetFiles(sources, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(folder, Path.GetRelativePath(sources, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("leagues.json", "\"id\": 29,", "\"id\": 28,", "leagues.json: league 28 stands there twice")]
    [InlineData("leagues.json", "\"rating\": 88.2", "\"rating\": 97", "leagues.json: league 28 is rated 97")]
    [InlineData("leagues.json", "\"foreigners\": 60, ", "", "leagues.json: league 28 doesn't say how many foreigners")]
    [InlineData("leagues.json", "\"clubs\": 20", "\"clubs\": \"many\"", "leagues.json: ")]
    [InlineData("leagues.json", "]", "", "leagues.json: ")]
    [InlineData("cups.json", "\"country\": \"ENG\"", "\"country\": \"XXX\"", "cups.json: cup 2 names the unknown country XXX")]
    [InlineData("formations.json", "[3, 0], ", "", "formations.json: 4-4-2 has 10 places")]
    [InlineData("names/SWE.json", "\"forenames\": ", "\"forenames\": null, \"others\": ", "names/SWE.json: ")]
    public void AFaultIsNamedWithItsFile(string file, string text, string damage, string finding)
    {
        string path = Path.Combine(folder, file),
            content = File.ReadAllText(path);
        int place = content.IndexOf(text, StringComparison.Ordinal);
        Assert.True(place >= 0, $"{file} no longer holds {text}");
        File.WriteAllText(path, content[..place] + damage + content[(place + text.Length)..]);
        var fault = Assert.Throws<WorldSourceException>(() => WorldSourceReader.Read(folder));
        Assert.StartsWith(finding, Assert.Single(fault.Faults));
    }
}
