using System.Text;

namespace Zor.Core;

/// <summary>Finds the files that come with the game.</summary>
public static class Assets
{
    private const string TranslationFile = "Translation_File_";

    /// <summary>The folder of the sources when the game runs from them, else null.</summary>
    public static string? Repository { get; } = FindRepository();

    /// <summary>The folder with the built football world. Developers can set another one, to try it out.</summary>
    public static string? World { get; set; } = Repository is string repository ? Path.Combine(repository, "artifacts", "world") : null;

    /// <summary>The full path of a packaged file, or null. The name's ending may be left out.</summary>
    public static string? Find(string path)
    {
        if (path.StartsWith(TranslationFile, StringComparison.Ordinal))
            path = $"texts/{path[TranslationFile.Length..]}.json";
        return Roots().Select(root => FindIn(root, path)).FirstOrDefault(file => file != null);
    }

    /// <summary>
    /// The text of a file. It is read and decoded in one piece, which is fastest for the large file of the football world.
    /// </summary>
    public static string? Text(string path)
    {
        if (Find(path) is not string file)
            return null;
        ReadOnlySpan<byte> bytes = GameFiles.ReadAllBytes(file);
        return Encoding.UTF8.GetString(bytes.StartsWith(Encoding.UTF8.Preamble) ? bytes[Encoding.UTF8.Preamble.Length..] : bytes);
    }

    public static byte[]? Bytes(string path) => Find(path) is string file ? GameFiles.ReadAllBytes(file) : null;

    private static string? FindIn(string root, string path)
    {
        string full = Path.GetFullPath(Path.Combine(root, path));
        // Some paths contain names from data. They must not lead to files outside the game's folder.
        if (!full.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            return null;
        if (File.Exists(full))
            return full;
        string folder = Path.GetDirectoryName(full)!;
        return Directory.Exists(folder)
            ? Directory.EnumerateFiles(folder, Path.GetFileName(full) + ".*").Order(StringComparer.Ordinal).FirstOrDefault()
            : null;
    }

    private static IEnumerable<string> Roots()
    {
        yield return Path.Combine(AppContext.BaseDirectory, "assets");
        if (World is string world)
            yield return Path.GetFullPath(world);
        if (Repository is string repository)
        {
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
