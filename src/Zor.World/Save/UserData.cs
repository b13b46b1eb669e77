namespace Zor.World;

/// <summary>All that the game has written for its user: careers, settings, packs, logs and reports.</summary>
public static class UserData
{
    /// <summary>The runtime's own list of the methods that a start needs.</summary>
    public const string StartProfile = "start.profile";

    // The folder may be one that the user has named himself, with files of his own in it.
    private static readonly string[] Names =
    [
        "Zor24_*",
        "zor21_*",
        "StaticData.db*",
        "settings.json*",
        StartProfile,
        "spath*",
        "dlist*",
        "log*.txt",
        RuntimeErrorHandler.OutputLogFilename,
        "screenshot_time_*.png",
        ErrorReports.FolderName,
        "Packs",
        "DataPacks",
        "Images",
        "practice",
        "CaCBadges",
    ];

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
        var entries = Entries().ToList();
        Directory.CreateDirectory(target);
        foreach (string entry in entries)
            Copy(entry, Path.Combine(target, Path.GetFileName(entry)));
        return target;
    }

    /// <summary>Deletes everything, to be called when no file is open any more. The folder goes as well when nothing else is in it.</summary>
    public static void Delete()
    {
        foreach (string entry in Entries().ToList())
            if (Directory.Exists(entry))
                Directory.Delete(entry, recursive: true);
            else
                File.Delete(entry);
        File.Delete(DataFolder.PathOf(DataFolder.LockName));
        if (!Directory.EnumerateFileSystemEntries(DataFolder.Root).Any())
            Directory.Delete(DataFolder.Root);
    }

    private static IEnumerable<string> Entries() =>
        Names.SelectMany(name => Directory.EnumerateFileSystemEntries(DataFolder.Root, name)).Order(StringComparer.Ordinal);

    private static void Copy(string entry, string target)
    {
        if (Directory.Exists(entry))
        {
            Directory.CreateDirectory(target);
            foreach (string inside in Directory.EnumerateFileSystemEntries(entry).ToList())
                Copy(inside, Path.Combine(target, Path.GetFileName(inside)));
            return;
        }
        // The log of this run is open.
        using var source = new FileStream(entry, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        using var copy = new FileStream(target, FileMode.CreateNew);
        source.CopyTo(copy);
    }
}
