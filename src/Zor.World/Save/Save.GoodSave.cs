namespace Zor.World;

/// <remarks>A copy of the save from before something went wrong in the career, for users who would rather go back to it.</remarks>
public static partial class Save
{
    private const string GoodSaveEnding = "_good";

    /// <returns>Null when nothing has gone wrong, or there was no save before it.</returns>
    public static SaveMetadata? GoodSave
    {
        get
        {
            string path = Path.Combine(GoodSaveFolder(CurrentSlot), SaveFileName(CurrentSlot));
            return SaveSlotLoaded && File.Exists(path) ? ReadMetadata(path) : null;
        }
    }

    /// <summary>Copies the slot's files. Later saves do not change the copy.</summary>
    public static void KeepGoodSave()
    {
        if (!SaveSlotLoaded || IsNewcomer(CurrentSlot) || LoadMetaData(CurrentSlot) == null || FaultOf(CurrentSlot) != null)
            return;
        Guard(() =>
        {
            FinishHistory(StemOf(CurrentSlot));
            string folder = Directory.CreateDirectory(GoodSaveFolder(CurrentSlot)).FullName;
            foreach (string name in FilesOfSlot)
                if (File.Exists(DataFolder.PathOf(name)))
                    GameFiles.Copy(DataFolder.PathOf(name), Path.Combine(folder, name));
        });
    }

    /// <summary>
    /// Replaces the slot's files by the copy. The caller must open the slot afterwards, and then call <see cref="ForgetGoodSave"/>.
    /// </summary>
    /// <returns>False when the disk is full; then the slot stays as it is.</returns>
    public static bool GoBackToGoodSave() =>
        Guard(() =>
        {
            string game = Path.Combine(GoodSaveFolder(CurrentSlot), SaveFileName(CurrentSlot)),
                history = Path.Combine(GoodSaveFolder(CurrentSlot), SaveDatabaseFileName(CurrentSlot));
            if (File.Exists(history) && ReadMetadata(game) is { } metadata)
            {
                using var file = GameFiles.OpenRead(history);
                StoredHistory.Prepare(
                    DataFolder.PathOf(SaveDatabaseFileName(CurrentSlot)),
                    last: null,
                    metadata.SaveDate,
                    file.Length,
                    (_, piece, size) => file.ReadExactly(piece, 0, size)
                );
            }
            GameFiles.Copy(game, DataFolder.PathOf(SaveFileName(CurrentSlot)));
        });

    /// <summary>Deletes the copy, after the user has gone back to it.</summary>
    public static void ForgetGoodSave() => Guard(() => GameFiles.DeleteFolder(GoodSaveFolder(CurrentSlot)));

    private static string GoodSaveFolder(int slot) => DataFolder.PathOf(SaveFileName(slot) + GoodSaveEnding);

    private static string[] FilesOfSlot => [SaveDatabaseFileName(CurrentSlot), SaveFileName(CurrentSlot)];

    private static bool Guard(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"The files of a career could not be written: {fault.Message}");
            return false;
        }
    }
}
