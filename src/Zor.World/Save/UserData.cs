using System.Text.RegularExpressions;

namespace Zor.World;

/// <summary>All files that the game has written for the user: careers, settings, packs, logs and reports.</summary>
/// <remarks>
/// The user may have chosen a folder that also contains files of his own, even with similar names. Those must not be touched.
/// </remarks>
public static partial class UserData
{
    /// <summary>A file in which the runtime notes the methods that are needed at the start.</summary>
    public const string StartProfile = "start.profile";

    /// <summary>Whether everything is to be deleted as soon as the game has ended.</summary>
    public static bool IsToGo { get; set; }

    /// <summary>Copies everything into a new folder inside the given one.</summary>
    /// <returns>The new folder.</returns>
    /// <exception cref="IOException">The disk is full, or the folder does not exist.</exception>
    /// <exception cref="UnauthorizedAccessException">Nothing may be written there.</exception>
    public static string CopyTo(string folder)
    {
        var moment = AppState.Clock.GetLocalNow();
        string name = Path.Combine(
                Path.GetFullPath(folder),
                $"Pitchvane {moment.ToString("yyyy-MM-dd HHmmss", CultureInfo.InvariantCulture)}"
            ),
            target = name;
        // A double click copies twice within a second.
        for (int number = 2; Path.Exists(target); number++)
            target = $"{name} ({number})";
        // All files are listed before the copy begins, since the copy may lie among them, even in a pack's own folder.
        var entries = Entries(new DirectoryInfo(DataFolder.Root)).SelectMany(WithContents).ToList();
        Directory.CreateDirectory(target);
        foreach (var entry in entries)
            Copy(entry, Path.Combine(target, Path.GetRelativePath(DataFolder.Root, entry.FullName)));
        return target;
    }

    /// <summary>
    /// Deletes everything. To be called when no file is open any more. The data folder is deleted too if nothing else is in it.
    /// </summary>
    public static void Delete()
    {
        Delete(Entries(new DirectoryInfo(DataFolder.Root)));
        GameFiles.Delete(DataFolder.PathOf(DataFolder.LockName));
        if (!Directory.EnumerateFileSystemEntries(DataFolder.Root).Any())
            Directory.Delete(DataFolder.Root);
    }

    /// <summary>Deletes the pictures that were downloaded for data packs.</summary>
    public static void DeleteFetchedPictures(string dataFolder)
    {
        var pictures = new DirectoryInfo(Path.Combine(dataFolder, "Images"));
        if (pictures.Exists)
            Delete(Entries(pictures, "Images/"));
    }

    /// <summary>
    /// The paths in the data folder that belong to the game, with all that is in them. Files that were put aside, as damaged ones are, are
    /// included.
    /// </summary>
    [GeneratedRegex(
        """
            ^practice/(events\.jsonl|remote\.json)(\..+)?$
            | ^(practice/)?(
                (Zor24_(save|data)_|zor21_User_Profile).*
                | Zor24_.+\.db.*
                | (StaticData\.db|settings\.json|start\.profile|(window|scene)\.trial|spath|dlist|log(\.previous)?\.txt|feedback\.txt|outputlog\.txt)(\..+)?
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

    /// <summary>Folders that may contain files of the game and others.</summary>
    [GeneratedRegex(@"^(practice|(practice/)?(Packs|DataPacks|Images(/-?\d+)?|CaCBadges|ManagerCreation|reports))$")]
    private static partial Regex Shared { get; }

    /// <param name="place">The folder's path inside the data folder, with a slash at its end.</param>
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
                // When the entries are being deleted, the folder is empty by now.
                if (inner.GetFileSystemInfos().Length == 0)
                    yield return inner;
            }
        }
    }

    private static bool IsPack(FileSystemInfo entry, string place) =>
        place.EndsWith("Packs/", StringComparison.Ordinal) && File.Exists(Path.Combine(entry.FullName, DataPackFolder.PackFile));

    /// <summary>Deletes files and folders. Of a link only the link itself is deleted.</summary>
    private static void Delete(IEnumerable<FileSystemInfo> entries)
    {
        foreach (var entry in entries)
            if (entry is DirectoryInfo { LinkTarget: null } folder)
                GameFiles.DeleteFolder(folder.FullName);
            else
                GameFiles.Delete(entry.FullName);
    }

    /// <summary>A file or a folder with all that is in it, but no links: they may lead anywhere, even in a circle.</summary>
    private static IEnumerable<FileSystemInfo> WithContents(FileSystemInfo entry) =>
        entry.LinkTarget != null ? []
        : entry is DirectoryInfo folder ? folder.GetFileSystemInfos().SelectMany(WithContents).Prepend(entry)
        : [entry];

    private static void Copy(FileSystemInfo entry, string target)
    {
        if (entry is DirectoryInfo)
        {
            Directory.CreateDirectory(target);
            return;
        }
        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        using var copy = new FileStream(target, FileMode.CreateNew);
        // Empty files need no copying, and pipes, which also have no length, would never end. On Windows the length of an open file can be
        // out of date, and folders contain no pipes.
        if (((FileInfo)entry).Length == 0 && !OperatingSystem.IsWindows())
            return;
        using var source = GameFiles.OpenRead(entry.FullName);
        source.CopyTo(copy);
    }
}
