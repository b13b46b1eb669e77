using System.Collections.Concurrent;

namespace Zor.World;

/// <summary>The packs that lie in the folder "Packs" beside the saves: each a file, or a folder with a file "pack.json" and its pictures.</summary>
public static class DataPackFolder
{
    public const string PackFile = "pack.json";

    /// <summary>The beginning of an address that leads to a picture in the folder of packs.</summary>
    public const string Scheme = "pack:";

    private const string Ending = ".json";

    /// <summary>The folder for a pack that is still being copied, and the folder for the old pack that it replaces.</summary>
    private const string Coming = ".coming",
        Going = ".going";

    private static string? tidied;

    // A worker thread looks through the folder while the user types a search, so several threads may use this.
    private static readonly ConcurrentDictionary<(string Path, DateTime Changed), DataPackEntry> known = new();

    public static string Folder => DataFolder.PathOf("Packs");

    /// <summary>All packs with this text in their names. Each file is read and checked once, and again after a change.</summary>
    public static List<DataPackEntry> List(string search = "") =>
        [
            .. Files()
                .Where(file => Helpers.ForSearch(NameOf(file)).Contains(Helpers.ForSearch(search), StringComparison.Ordinal))
                .Select(Look)
                .OrderByDescending(pack => pack.Rating)
                .ThenBy(pack => pack.Name, StringComparer.CurrentCultureIgnoreCase),
        ];

    public static bool IsEmpty => !Files().Any();

    public static bool Has(string name) => Files().Any(file => IsCalled(file, name));

    /// <summary>Forgets packs with faults, so that they are checked again. Something that they lacked may be there now.</summary>
    public static void ForgetFaults()
    {
        foreach (var (file, pack) in known)
            if (pack.Fault != null)
                known.TryRemove(file, out _);
    }

    /// <summary>
    /// The file of a pack; null when it is gone. Older careers, and those whose pack was replaced, find a pack with the same name.
    /// </summary>
    public static string? PathOf(int packId)
    {
        string[] files = [.. Files()];
        return Array.Find(files, file => IdOf(file) == packId) ?? Array.Find(files, file => Math.Abs(IdOf(file)) == Math.Abs(packId));
    }

    /// <summary>Copies a pack into the folder, with the pictures that it names.</summary>
    /// <param name="path">A file, or a folder with a file "pack.json".</param>
    /// <param name="replaces">Whether the pack may replace another one with the same name.</param>
    /// <param name="isFromWeb">Whether only the file was fetched from the web, without the pictures beside it.</param>
    /// <returns>Why the pack was not copied, or the name that another pack already has. Both are null when all went well.</returns>
    public static (string? Fault, string? TakenName) Add(string path, bool replaces = false, bool isFromWeb = false)
    {
        bool isFolder = Directory.Exists(path);
        string file = Path.GetFullPath(isFolder ? Path.Combine(path, PackFile) : path);
        if (!File.Exists(file))
            return (Translation.GetText("pack-no-file", ("File", PackFile)), null);
        if (Files().Contains(file))
            return default;
        string name = NameOf(file);
        if (!CanBeCalled(name))
            return (new PackPlace(Path.GetFileName(file)).Sentence("pack-fault-name"), null);
        var pictures = new PackPictures(file, isFromWeb);
        if (DataPackReader.Read(file, pictures).Fault is { } fault)
            return (fault, null);
        string[] others = [.. Files().Where(other => IsCalled(other, name))];
        if (others.Length > 0 && !replaces)
            return (null, name);
        try
        {
            Put(file, name, isFolder || pictures.Places.Count > 0, pictures.Places, others);
            return default;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"The pack {name} could not be copied: {problem.Message}");
            return (Translation.GetText("pack-not-copied"), null);
        }
        finally
        {
            Tidy();
            known.Clear();
        }
    }

    /// <summary>Whether a pack can have this name. Names with a dot in front are hidden files, which would not be found.</summary>
    public static bool CanBeCalled(string name) => DataFolder.IsPlainName(name) && name[0] != '.' && Helpers.IsReadableName(name);

    /// <summary>The file of a picture that belongs to a pack; null for an address that leads out of the folder.</summary>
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

    /// <summary>
    /// Whether the way to a file goes over a link, which could lead anywhere. Links above the folder of packs, or above the file's own
    /// folder, are allowed.
    /// </summary>
    internal static bool IsLinked(string path)
    {
        string folder = IsInside(path, Folder) ? Folder : Path.GetDirectoryName(path)!;
        return IsLinked(path, folder);
    }

    internal static bool IsLinked(string path, string folder)
    {
        for (string? part = path; part != null && IsInside(part, folder); part = Path.GetDirectoryName(part))
            if (new FileInfo(part).LinkTarget != null)
                return true;
        return false;
    }

    /// <summary>The address below which the pictures of a pack are found.</summary>
    internal static string AddressOf(string file) =>
        Scheme + Path.GetRelativePath(Folder, Path.GetDirectoryName(file)!).Replace(Path.DirectorySeparatorChar, '/') + "/";

    internal static string NameOf(string file) =>
        Path.GetFileNameWithoutExtension(HasFolder(file) ? Path.GetDirectoryName(file) + Ending : file);

    /// <summary>Whether the pack is a whole folder, which then gives it its name, and not just a file.</summary>
    private static bool HasFolder(string file) =>
        Path.GetFileName(file) == PackFile
        && Path.GetDirectoryName(file) is { } folder
        && folder != Folder
        && Path.GetFileName(folder) != "";

    private static bool IsCalled(string file, string name) => NameOf(file).Equals(name, StringComparison.OrdinalIgnoreCase);

    private static IEnumerable<string> Files()
    {
        // First repair what was left half done when the game last ended.
        if (tidied != Folder)
        {
            tidied = Folder;
            Tidy();
        }
        return Directory.Exists(Folder)
            ? Directory
                .EnumerateFiles(Folder, "*" + Ending)
                .Concat(Directory.EnumerateDirectories(Folder).Select(folder => Path.Combine(folder, PackFile)).Where(File.Exists))
                .Order(StringComparer.Ordinal)
            : [];
    }

    private static DataPackEntry Look(string file)
    {
        var key = (file, File.GetLastWriteTimeUtc(file));
        if (known.TryGetValue(key, out var seen))
            return seen;
        var unread = new List<string>();
        var (pack, fault) = DataPackReader.Read(file, new PackPictures(file), unread);
        return known[key] = new DataPackEntry(IdOf(file), NameOf(file), pack == null ? 0 : DataPackReader.RatingOf(pack), fault)
        {
            Unread = unread,
        };
    }

    /// <summary>Copies the whole pack to another place first, so that there is never half a pack in the folder.</summary>
    private static void Put(string file, string name, bool hasFolder, IEnumerable<string> pictures, string[] others)
    {
        string coming = Path.Combine(Folder, Coming, hasFolder ? name : name + Ending);
        Directory.CreateDirectory(hasFolder ? coming : Path.GetDirectoryName(coming)!);
        File.Copy(file, hasFolder ? Path.Combine(coming, PackFile) : coming);
        foreach (string picture in pictures)
        {
            string copy = Path.Combine(coming, picture);
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(Path.Combine(Path.GetDirectoryName(file)!, picture), copy);
        }
        Directory.CreateDirectory(Path.Combine(Folder, Going));
        foreach (string other in others)
            Move(HasFolder(other) ? Path.GetDirectoryName(other)! : other, Path.Combine(Folder, Going));
        Move(coming, Folder);
    }

    private static void Move(string entry, string folder) => GameFiles.MoveFolder(entry, Path.Combine(folder, Path.GetFileName(entry)));

    /// <summary>Brings back packs that were moved away but never replaced, and deletes everything else that was left half done.</summary>
    private static void Tidy()
    {
        string going = Path.Combine(Folder, Going),
            coming = Path.Combine(Folder, Coming);
        try
        {
            if (Directory.Exists(going))
            {
                string[] names = [.. Files().Select(NameOf)];
                foreach (string old in Directory.GetFileSystemEntries(going))
                    if (!names.Contains(NameOf(File.Exists(old) ? old : Path.Combine(old, PackFile)), StringComparer.OrdinalIgnoreCase))
                        Move(old, Folder);
                GameFiles.DeleteFolder(going);
            }
            if (Directory.Exists(coming))
                GameFiles.DeleteFolder(coming);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"The folder of packs could not be tidied: {fault.Message}");
        }
    }

    /// <summary>
    /// The id of a pack. It follows from its name, so it is the same at every start, and is never that of one of the game's own packs. A
    /// pack in a folder has the negative id of a file with the same name.
    /// </summary>
    internal static int IdOf(string file)
    {
        const int FirstId = 1000;
        int hash = 17;
        foreach (char c in NameOf(file))
            hash = unchecked(hash * 31 + c);
        int id = FirstId + (hash & 0x3FFFFFFF);
        return HasFolder(file) ? -id : id;
    }
}
