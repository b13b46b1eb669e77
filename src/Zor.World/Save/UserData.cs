using System.Text.RegularExpressions;

namespace Zor.World;

/// <summary>All that the game has written for its user: careers, settings, packs, logs and reports.</summary>
/// <remarks>The folder may be one that the user has named himself, with files and folders of his own that are called alike.</remarks>
public static partial class UserData
{
    /// <summary>The runtime's own list of the methods that a start needs.</summary>
    public const string StartProfile = "start.profile";

    /// <summary>Whether everything is to be deleted as soon as the game has ended.</summary>
    public static bool IsToGo { get; set; }

    /// <summary>Copies everything into a new folder inside the one that is named.</summary>
    /// <returns>The new folder.</returns>
    /// <exception cref="IOException">There is no room, or no such place.</exception>
    /// <exception cref="UnauthorizedAccessException">Nothing may be written there.</exception>
    public static string CopyTo(string folder)
    {
        var moment = AppState.Clock.GetLocalNow();
        string target = Path.Combine(
            Path.GetFullPath(folder),
            $"Pitchvane {moment.ToString("yyyy-MM-dd HHmmss", CultureInfo.InvariantCulture)}"
        );
        // What is listed first cannot hold the copy itself.
        var entries = Entries(new DirectoryInfo(DataFolder.Root)).ToList();
        Directory.CreateDirectory(target);
        foreach (var entry in entries)
            Copy(entry, Path.Combine(target, Path.GetRelativePath(DataFolder.Root, entry.FullName)));
        return target;
    }

    /// <summary>Deletes everything, to be called when no file is open any more. The folder goes as well when nothing else is in it.</summary>
    public static void Delete()
    {
        Delete(Entries(new DirectoryInfo(DataFolder.Root)));
        GameFiles.Delete(DataFolder.PathOf(DataFolder.LockName));
        if (!Directory.EnumerateFileSystemEntries(DataFolder.Root).Any())
            Directory.Delete(DataFolder.Root);
    }

    /// <summary>Deletes the pictures that were fetched for data packs.</summary>
    public static void DeleteFetchedPictures(string dataFolder)
    {
        var pictures = new DirectoryInfo(Path.Combine(dataFolder, "Images"));
        if (pictures.Exists)
            Delete(Entries(pictures, "Images/"));
    }

    /// <summary>What is the game's with all that is in it, by its path in the data folder; what another program or a fault has put aside belongs to it.</summary>
    [GeneratedRegex(
        """
            ^practice/(events\.jsonl|remote\.json)(\..+)?$
            | ^(practice/)?(
                (Zor24_(save|data)_|zor21_User_Profile).*
                | Zor24_.+\.db.*
                | (StaticData\.db|settings\.json|start\.profile|(window|scene)\.trial|spath|dlist|log(\.previous)?\.txt|outputlog\.txt)(\..+)?
                | (Packs|DataPacks|Images|CaCBadges|ManagerCreation|reports|practice)\.bad\d*
                | screenshot_time_\d\d_\d\d_\d\d\.png
                | Packs/(.+\.json|\.coming|\.going)
                | DataPacks/\d+\.json
                | Images/-?\d+/(Players|Clubs|Cups|Leagues|ContiComp|Nations|Managers|Kits)
                | (CaCBadges|ManagerCreation)/.+\.png(\..+)?
                | reports/(\d{8}-\d{6}-\d{3}-\d+\.txt|Pitchvane\ bug\ .+\.zip)
            )$
            """,
        RegexOptions.IgnorePatternWhitespace | RegexOptions.CultureInvariant
    )]
    private static partial Regex Own { get; }

    /// <summary>Folders in which the game keeps such things, and others may have put theirs.</summary>
    [GeneratedRegex(@"^(practice|(practice/)?(Packs|DataPacks|Images(/-?\d+)?|CaCBadges|ManagerCreation|reports))$")]
    private static partial Regex Shared { get; }

    /// <param name="place">Where the folder lies in the data folder; with a slash at its end.</param>
    private static IEnumerable<FileSystemInfo> Entries(DirectoryInfo folder, string place = "")
    {
        foreach (var entry in folder.GetFileSystemInfos().OrderBy(entry => entry.Name, StringComparer.Ordinal))
        {
            string path = place + entry.Name;
            if (Own.IsMatch(path) || IsPack(entry, place))
            {
                yield return entry;
            }
            else if (entry is DirectoryInfo { LinkTarget: null } inner && Shared.IsMatch(path))
            {
                foreach (var own in Entries(inner, path + "/"))
                    yield return own;
                // Whoever deletes as he goes has emptied it by now.
                if (inner.GetFileSystemInfos().Length == 0)
                    yield return inner;
            }
        }
    }

    private static bool IsPack(FileSystemInfo entry, string place) =>
        place.EndsWith("Packs/", StringComparison.Ordinal) && File.Exists(Path.Combine(entry.FullName, DataPackFolder.PackFile));

    /// <summary>Of a link only the link goes.</summary>
    private static void Delete(IEnumerable<FileSystemInfo> entries)
    {
        foreach (var entry in entries)
            if (entry is DirectoryInfo { LinkTarget: null } folder)
                GameFiles.DeleteFolder(folder.FullName);
            else
                GameFiles.Delete(entry.FullName);
    }

    private static void Copy(FileSystemInfo entry, string target)
    {
        // A link may lead anywhere, and in a circle.
        if (entry.LinkTarget != null)
            return;
        if (entry is DirectoryInfo folder)
        {
            Directory.CreateDirectory(target);
            foreach (var inside in folder.GetFileSystemInfos())
                Copy(inside, Path.Combine(target, inside.Name));
            return;
        }
        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        using var copy = new FileStream(target, FileMode.CreateNew);
        // Pipes have no length either, and would never end. Windows has none in folders, and is late to tell how long an open file is.
        if (((FileInfo)entry).Length == 0 && !OperatingSystem.IsWindows())
            return;
        using var source = GameFiles.OpenRead(entry.FullName);
        source.CopyTo(copy);
    }
}
