using System.Collections.Concurrent;

namespace Zor.World;

/// <summary>The packs that lie in the folder "Packs" beside the saves: each a file, or a folder with a file "pack.json" and its pictures.</summary>
public static class DataPackFolder
{
    public const string PackFile = "pack.json";

    /// <summary>Marks the address of a picture that lies with a pack.</summary>
    public const string Scheme = "pack:";

    private const string Ending = ".json";

    // A worker looks through the folder while its user types what he searches for.
    private static readonly ConcurrentDictionary<(string Path, DateTime Changed), DataPackEntry> known = new();

    public static string Folder => DataFolder.PathOf("Packs");

    /// <summary>All packs whose name has a text in it. Each is read and checked when it is new.</summary>
    public static List<DataPackEntry> List(string search = "") =>
        [
            .. Files()
                .Where(file => NameOf(file).Contains(search, StringComparison.CurrentCultureIgnoreCase))
                .Select(Look)
                .OrderByDescending(pack => pack.Rating)
                .ThenBy(pack => pack.Name, StringComparer.CurrentCultureIgnoreCase),
        ];

    public static bool IsEmpty => !Files().Any();

    /// <summary>What a pack lacked may have come since.</summary>
    public static void ForgetFaults()
    {
        foreach (var (file, pack) in known)
            if (pack.Fault != null)
                known.TryRemove(file, out _);
    }

    /// <summary>Null when it has gone.</summary>
    public static string? PathOf(int packId) => Files().FirstOrDefault(file => IdOf(file) == packId);

    /// <summary>Copies a pack into the folder; of a pack with pictures its whole folder.</summary>
    /// <param name="path">A file, or a folder with a file "pack.json".</param>
    /// <returns>Why it was not taken; nothing when it was.</returns>
    public static string? Add(string path)
    {
        bool isFolder = Directory.Exists(path);
        string file = isFolder ? Path.Combine(path, PackFile) : path;
        if (!File.Exists(file))
            return Translation.GetText("pack-no-file", ("File", PackFile));
        if (DataPackReader.Read(file).Fault is { } fault)
            return fault;
        string target = Path.Combine(Folder, Path.GetFileName(Path.TrimEndingDirectorySeparator(path)));
        try
        {
            Directory.CreateDirectory(Folder);
            if (isFolder)
                CopyPack(path, target);
            else
                File.Copy(file, target, overwrite: true);
            return null;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            return problem.Message;
        }
    }

    /// <summary>The file of a picture that lies with a pack; nothing for an address that leads out of the folder.</summary>
    public static string? PictureOf(string address)
    {
        if (!address.StartsWith(Scheme, StringComparison.Ordinal))
            return null;
        string path = Path.GetFullPath(Path.Combine(Folder, address[Scheme.Length..]));
        return IsInside(path, Folder) ? path : null;
    }

    internal static bool IsInside(string path, string folder) =>
        path.StartsWith(
            Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar,
            StringComparison.Ordinal
        );

    /// <summary>The address below which the pictures of a pack are found.</summary>
    internal static string AddressOf(string file) =>
        Scheme + Path.GetRelativePath(Folder, Path.GetDirectoryName(file)!).Replace(Path.DirectorySeparatorChar, '/') + "/";

    /// <summary>Where a picture lies below its pack. One named without a folder may lie among the badges or faces.</summary>
    internal static string PlaceOf(string picture, string packFolder) =>
        new[] { picture, $"{DataPackWriter.Badges}/{picture}", $"{DataPackWriter.Faces}/{picture}" }.FirstOrDefault(
            place => File.Exists(Path.Combine(packFolder, place)),
            picture
        );

    internal static string NameOf(string file) =>
        Path.GetFileName(file) == PackFile && Path.GetDirectoryName(file) is { } folder && folder != Folder
            ? Path.GetFileName(folder)
            : Path.GetFileNameWithoutExtension(file);

    private static IEnumerable<string> Files() =>
        Directory.Exists(Folder)
            ? Directory
                .EnumerateFiles(Folder, "*" + Ending)
                .Concat(Directory.EnumerateDirectories(Folder).Select(folder => Path.Combine(folder, PackFile)).Where(File.Exists))
                .Order(StringComparer.Ordinal)
            : [];

    private static DataPackEntry Look(string file)
    {
        var key = (file, File.GetLastWriteTimeUtc(file));
        if (known.TryGetValue(key, out var seen))
            return seen;
        var (pack, fault) = DataPackReader.Read(file);
        return known[key] = new DataPackEntry(
            IdOf(file),
            NameOf(file),
            Path.GetRelativePath(Folder, file),
            new FileInfo(file).Length,
            pack == null ? 0 : DataPackReader.RatingOf(pack),
            fault
        );
    }

    /// <summary>Nothing but the names and the pictures.</summary>
    private static void CopyPack(string from, string to)
    {
        string[] endings = [Ending, ".png", ".jpg", ".jpeg"];
        foreach (string file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            if (!endings.Contains(Path.GetExtension(file), StringComparer.OrdinalIgnoreCase))
                continue;
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }
    }

    /// <summary>The same for a name at every start, and never one of the game's own packs.</summary>
    private static int IdOf(string file)
    {
        const int FirstId = 1000;
        int hash = 17;
        foreach (char c in NameOf(file))
            hash = unchecked(hash * 31 + c);
        return FirstId + (hash & 0x3FFFFFFF);
    }
}
