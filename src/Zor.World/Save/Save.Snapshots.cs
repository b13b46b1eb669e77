namespace Zor.World;

/// <remarks>Copies of a slot's files, with which developers can go back some days.</remarks>
public static partial class Save
{
    private const int KeptSnapshots = 4;
    private const string SnapshotsEnding = "_snapshots";

    public static bool EnableSaveSnapshots { get; set; }

    public static string SnapshotFolderPath => SnapshotFolder(CurrentSlot);

    private static string SnapshotFolder(int slot) => DataFolder.PathOf(SaveFileName(slot) + SnapshotsEnding);

    private static void MakeSaveSnapshotIfRequired(int slotNumber)
    {
        if (!App.DEBUG_TOOLS_PROCESSING && !App.DEBUG_TOOLS_PROCESSING_MATCH_ENGINE && !EnableSaveSnapshots)
            return;
        try
        {
            MakeSaveSnapshot(slotNumber);
            DeleteOldSnapshots(KeptSnapshots);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"The save is kept, but no copy of it: {fault.Message}");
        }
    }

    /// <summary>Copies the slot's files. There is one copy for each day of the career; a later one replaces it.</summary>
    public static void MakeSaveSnapshot(int slotNumber)
    {
        Directory.CreateDirectory(SnapshotFolderPath);
        string day = Game.GetInstance().CurrentDate.ToString("_yyyy_MM_dd", CultureInfo.InvariantCulture);
        string game = SaveFileName(slotNumber),
            database = SaveDatabaseFileName(slotNumber);
        Copy(game, game + day);
        Copy(database, database[..^DatabaseEnding.Length] + day + DatabaseEnding);
    }

    /// <summary>
    /// Deletes all but the latest copies. Both files of a copy have its day in their names, so they are deleted together.
    /// </summary>
    public static void DeleteOldSnapshots(int keepLatestNumSaves)
    {
        if (!Directory.Exists(SnapshotFolderPath))
            return;
        var days = new DirectoryInfo(SnapshotFolderPath)
            .GetFiles()
            .GroupBy(file => Path.GetFileNameWithoutExtension(file.Name)[^"yyyy_MM_dd".Length..])
            .OrderByDescending(day => day.Max(file => file.LastWriteTimeUtc))
            .ThenByDescending(day => day.Key, StringComparer.Ordinal);
        foreach (var file in days.Skip(keepLatestNumSaves).SelectMany(day => day))
            GameFiles.Delete(file.FullName);
    }

    private static void Copy(string name, string copy)
    {
        if (File.Exists(DataFolder.PathOf(name)))
            GameFiles.Copy(DataFolder.PathOf(name), Path.Combine(SnapshotFolderPath, copy));
    }
}
