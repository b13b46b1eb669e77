namespace Zor.World;

/// <summary>Offers the packs that lie in the folder "Packs" beside the saves.</summary>
[Pending("The data-pack service: list and search read the local folder of packs.")]
public static class LocalDataPacks
{
    /// <summary>Marks the address of a pack in the folder.</summary>
    public const string Scheme = "pack:";

    public static string Folder => DataFolder.PathOf("Packs");

    public static List<DataPackEntry> List(string search = "") =>
        Directory.Exists(Folder)
            ? Directory
                .EnumerateFiles(Folder, "*.json")
                .Order(StringComparer.Ordinal)
                .Select(file => new DataPackEntry(
                    IdOf(file),
                    Path.GetFileNameWithoutExtension(file),
                    Scheme + Path.GetFileName(file),
                    new FileInfo(file).Length
                ))
                .Where(pack => pack.Name.Contains(search, StringComparison.OrdinalIgnoreCase))
                .ToList()
            : [];

    /// <summary>Only names of files count, so that no address leads out of the folder.</summary>
    public static string PathOf(string url) => Path.Combine(Folder, Path.GetFileName(url[Scheme.Length..]));

    /// <summary>The same for a name at every start, and never one of the game's own packs.</summary>
    private static int IdOf(string file)
    {
        const int FirstId = 1000;
        int hash = 17;
        foreach (char c in Path.GetFileNameWithoutExtension(file))
            hash = unchecked(hash * 31 + c);
        return FirstId + (hash & 0x3FFFFFFF);
    }
}
