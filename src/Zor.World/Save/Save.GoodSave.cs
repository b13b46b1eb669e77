namespace Zor.World;

/// <remarks>What the slot held before something went wrong in the career, for a user who would rather go back than on.</remarks>
public static partial class Save
{
    private static string GoodSaveFolder => DataFolder.PathOf(SaveFileName(CurrentSlot) + "_good");

    /// <returns>Null when nothing has gone wrong, or there was no save before it.</returns>
    public static SaveMetadata? GoodSave
    {
        get
        {
            string path = Path.Combine(GoodSaveFolder, SaveFileName(CurrentSlot));
            return SaveSlotLoaded && File.Exists(path) ? ReadMetadata(path) : null;
        }
    }

    /// <summary>Later saves of the career leave the copy alone.</summary>
    public static void KeepGoodSave()
    {
        if (!SaveSlotLoaded || IsNewcomer(CurrentSlot) || !File.Exists(DataFolder.PathOf(SaveFileName(CurrentSlot))))
            return;
        Guard(() =>
        {
            Directory.CreateDirectory(GoodSaveFolder);
            foreach (string name in FilesOfSlot)
                if (File.Exists(DataFolder.PathOf(name)))
                    File.Copy(DataFolder.PathOf(name), Path.Combine(GoodSaveFolder, name), overwrite: true);
        });
    }

    /// <summary>Puts the copy in place of the slot's files; whoever asks for it opens the slot afterwards.</summary>
    public static void GoBackToGoodSave() =>
        Guard(() =>
        {
            foreach (string name in FilesOfSlot)
                if (File.Exists(Path.Combine(GoodSaveFolder, name)))
                    File.Move(Path.Combine(GoodSaveFolder, name), DataFolder.PathOf(name), overwrite: true);
            Directory.Delete(GoodSaveFolder, recursive: true);
        });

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
