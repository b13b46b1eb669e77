namespace Zor.Core;

/// <summary>Finds the files that come with the game by the paths that its code knows them under.</summary>
public static class Assets
{
    private const string TranslationFile = "Translation_File_";

    private static readonly string[] roots = FindRoots().ToArray();

    /// <summary>The folder of the sources when the game runs from them, else null.</summary>
    public static string? Repository { get; } = FindRepository();

    /// <summary>A folder that is looked at before the others, for files that are to be tried before they take their place.</summary>
    public static string? First { get; set; }

    /// <summary>The full path of a packaged file, or null. The name's ending may be left out.</summary>
    public static string? Find(string path)
    {
        if (path.StartsWith(TranslationFile, StringComparison.Ordinal))
            path = $"texts/{path[TranslationFile.Length..]}.json";
        return (First == null ? roots : roots.Prepend(Path.GetFullPath(First))).Select(root => FindIn(root, path)).FirstOrDefault(file => file != null);
    }

    public static string? Text(string path) => Find(path) is string file ? File.ReadAllText(file) : null;

    public static byte[]? Bytes(string path) => Find(path) is string file ? File.ReadAllBytes(file) : null;

    private static string? FindIn(string root, string path)
    {
        string full = Path.GetFullPath(Path.Combine(root, path));
        // Some paths are put together from data, and none of them may lead out of the game's own files.
        if (!full.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            return null;
        if (File.Exists(full))
            return full;
        string folder = Path.GetDirectoryName(full)!;
        return Directory.Exists(folder)
            ? Directory.EnumerateFiles(folder, Path.GetFileName(full) + ".*").Order(StringComparer.Ordinal).FirstOrDefault()
            : null;
    }

    private static IEnumerable<string> FindRoots()
    {
        yield return Path.Combine(AppContext.BaseDirectory, "assets");
        if (FindRepository() is string repository)
        {
            yield return Path.Combine(repository, "artifacts", "world");
            yield return Path.Combine(repository, "content");
            yield return Path.Combine(repository, "content", "world");
        }
    }

    private static string? FindRepository()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            if (File.Exists(Path.Combine(folder.FullName, "Zor24.slnx")))
                return folder.FullName;
        }
        return null;
    }
}
