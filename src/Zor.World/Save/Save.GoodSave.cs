namespace Zor.World;

/// <remarks>What the slot held before something went wrong in the career, for a user who would rather go back than on.</remarks>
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

    /// <summary>Later saves of the career leave the copy alone.</summary>
    public static void KeepGoodSave()
    {
        if (!SaveSlotLoaded || IsNewcomer(CurrentSlot) || LoadMetaData(CurrentSlot) == null || FaultOf(CurrentSlot) != null)
            return;
        Guard(() =>
        {
            string folder = Directory.CreateDirectory(GoodSaveFolder(CurrentSlot)).FullName;
            foreach (string name in FilesOfSlot)
                if (File.Exists(DataFolder.PathOf(name)))
                    GameFiles.Copy(DataFolder.PathOf(name), Path.Combine(folder, name));
        });
    }

    /// <summary>Puts the copy in place of the slot's files; whoever asks for it opens the slot afterwards.</summary>
    public static void GoBackToGoodSave() =>
        Guard(() =>
        {
            string folder = GoodSaveFolder(CurrentSlot);
            foreach (string name in FilesOfSlot)
                if (File.Exists(Path.Combine(folder, name)))
                    GameFiles.Move(Path.Combine(folder, name), DataFolder.PathOf(name));
            GameFiles.DeleteFolder(folder);
        });

    private static string GoodSaveFolder(int slot) => DataFolder.PathOf(SaveFileName(slot) + GoodSaveEnding);

    private static string[] FilesOfSlot => [SaveDatabaseFileName(CurrentSlot), SaveFileName(CurrentSlot)];

    private static void Guard(Action copy)
    {
        try
        {
            copy();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"The last good save could not be copied: {fault.Message}");
        }
    }
}
