using System.Collections.Concurrent;

namespace Zor.World;

/// <summary>The packs that lie in the folder "Packs" beside the saves: each a file, or a folder with a file "pack.json" and its pictures.</summary>
public static class DataPackFolder
{
    public const string PackFile = "pack.json";

    /// <summary>Marks the address of a picture that lies with a pack.</summary>
    public const string Scheme = "pack:";

    private const string Ending = ".json";

    /// <summary>Where a pack lies until all of it is there, and the one whose place it takes until then.</summary>
    private const string Coming = ".coming",
        Going = ".going";

    private static string? tidied;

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

    public static bool Has(string name) => Files().Any(file => IsCalled(file, name));

    /// <summary>What a pack lacked may have come since.</summary>
    public static void ForgetFaults()
    {
        foreach (var (file, pack) in known)
            if (pack.Fault != null)
                known.TryRemove(file, out _);
    }

    /// <summary>Null when it has gone. Careers of old, and those whose pack has been replaced, find what has its name.</summary>
    public static string? PathOf(int packId)
    {
        string[] files = [.. Files()];
        return Array.Find(files, file => IdOf(file) == packId) ?? Array.Find(files, file => Math.Abs(IdOf(file)) == Math.Abs(packId));
    }

    /// <summary>Copies a pack into the folder, with the pictures that it names.</summary>
    /// <param name="path">A file, or a folder with a file "pack.json".</param>
    /// <param name="replaces">Whether it may take the place of another with the same name.</param>
    /// <param name="isFromWeb">Whether the file was fetched, without what lies beside it.</param>
    /// <returns>Why it was not taken, or the name that another has already; nothing when all went well.</returns>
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

    /// <summary>Whether a pack with that name can be put into the folder, and found there. A dot in front hides it.</summary>
    public static bool CanBeCalled(string name) => DataFolder.IsPlainName(name) && name[0] != '.' && Helpers.IsReadableName(name);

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

    /// <summary>Whether one gets to a file over a link, which may lead anywhere. What lies above the folder of packs, or of the file, is the user's own business.</summary>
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

    /// <summary>Whether its folder is a part of a pack, and gives it its name.</summary>
    private static bool HasFolder(string file) =>
        Path.GetFileName(file) == PackFile
        && Path.GetDirectoryName(file) is { } folder
        && folder != Folder
        && Path.GetFileName(folder) != "";

    private static bool IsCalled(string file, string name) => NameOf(file).Equals(name, StringComparison.OrdinalIgnoreCase);

    private static IEnumerable<string> Files()
    {
        // What was cut short when the game ended is put right before anybody looks.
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

    /// <summary>Makes the whole pack first, so that its place is never held by half of one.</summary>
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

    /// <summary>A pack whose successor has not come is there again; all else that lies between is dropped.</summary>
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

    /// <summary>The same for a name at every start, and never one of the game's own packs. A folder has that of a file with its name below zero.</summary>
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
