namespace Zor.World;

/// <remarks>
/// The names of the slots' files. Each career has an id of its own in them, so that a new career never uses the files of the old one in its
/// slot.
/// </remarks>
public static partial class Save
{
    /// <summary>The name of the file that lists the slots.</summary>
    public const string SlotList = "spath";

    private const string SlotsTag = "slots";
    private const string NamesTag = "names";
    private const int UidLength = 8;

    /// <summary>The career's id in the file names, for the slot that was asked for last.</summary>
    private static string saveFileUid = "";

    public static string GetGameFileName(int slot)
    {
        SetSaveFileUid(slot);
        return GamePrefix + slot + "_" + saveFileUid;
    }

    public static string GetDatabaseFileName(int slot)
    {
        SetSaveFileUid(slot);
        return DatabasePrefix + slot + "_" + saveFileUid + DatabaseEnding;
    }

    public static string GetGameFilePath(int slot) => DataFolder.PathOf(GetGameFileName(slot));

    public static string GetDatabaseFilePath(int slot) => DataFolder.PathOf(GetDatabaseFileName(slot));

    /// <summary>Like <see cref="GetGameFileName"/>, but does not create an id for a slot that has none.</summary>
    public static string SaveFileName(int slot) => GamePrefix + StemOf(slot);

    public static string SaveDatabaseFileName(int slot) => DatabasePrefix + StemOf(slot) + DatabaseEnding;

    public static string? GetSaveFileUidFromSlotTracker(int slot) => GetSlotsDictionary().GetValueOrDefault(slot);

    public static string GetSlotTrackingFilePath() => DataFolder.PathOf(SlotList);

    /// <summary>The file that lists files which could not be deleted yet.</summary>
    public static string GetDeleteListFilePath() => DataFolder.PathOf("dlist");

    /// <summary>The slots that have a career, with its id in the file names.</summary>
    public static OrderedDictionary<int, string> GetSlotsDictionary()
    {
        var slots = ReadList<OrderedDictionary<int, string>>(GetSlotTrackingFilePath(), SlotsTag, out bool damaged);
        if (damaged)
            WriteSlots(slots = FindSlotsByTheirFiles());
        foreach (var (slot, uid) in slots.ToList())
            if (slot < 0 || !IsUid(uid))
                slots.Remove(slot);
        return slots;
    }

    public static void SetSaveFileUid(int slot)
    {
        if (IsNewcomer(slot))
        {
            saveFileUid = newcomer!.Value.Uid;
            return;
        }
        var slots = GetSlotsDictionary();
        if (!slots.TryGetValue(slot, out string? uid))
        {
            slots[slot] = uid = NewUid();
            WriteSlots(slots);
        }
        saveFileUid = uid;
    }

    public static void RemoveSlotFromSlotTracker(int slot)
    {
        var slots = GetSlotsDictionary();
        if (slots.Remove(slot))
            WriteSlots(slots);
    }

    public static void UpdateDeleteList(string gameFile, string database)
    {
        WriteDeleteList([.. ReadDeleteList(), Path.GetFileName(gameFile), Path.GetFileName(database)]);
    }

    /// <summary>Deletes the files of careers that were replaced. Files still in use stay on the list for another time.</summary>
    public static void CleanUpOldSaveFiles()
    {
        // Whatever the list says, only files of slots in the data folder are deleted.
        var files = ReadDeleteList().Where(IsSlotFile).Select(DataFolder.PathOf).ToList();
        files.ForEach(file => TryDelete(file));
        if (!files.Exists(File.Exists))
            TryDelete(GetDeleteListFilePath());
    }

    /// <summary>The part that the names of a career's files share.</summary>
    private static string StemOf(int slot) => slot + "_" + GetSaveFileUidFromSlotTracker(slot);

    private static List<string> ReadDeleteList() => ReadList<List<string>>(GetDeleteListFilePath(), NamesTag, out _);

    private static void WriteDeleteList(List<string> names) =>
        SaveFile.Write(GetDeleteListFilePath(), (NamesTag, writer => writer.Write(names)));

    private static bool IsUid(string uid) => uid.Length == UidLength && uid.All(char.IsAsciiHexDigitLower);

    private static bool IsSlotFile(string name) =>
        Path.GetFileName(name) == name
        && (name.StartsWith(GamePrefix, StringComparison.Ordinal) || name.StartsWith(DatabasePrefix, StringComparison.Ordinal));

    private static void WriteSlots(OrderedDictionary<int, string> slots) =>
        SaveFile.Write(GetSlotTrackingFilePath(), (SlotsTag, writer => writer.Write(slots)));

    private static T ReadList<T>(string path, string tag, out bool damaged)
        where T : new()
    {
        damaged = false;
        if (!Path.Exists(path))
            return new T();
        try
        {
            return SaveFile.Read(path, tag).Read<T>();
        }
        catch (Exception fault)
            when (fault is SaveFileException or ArgumentException or IOException or UnauthorizedAccessException && !GameFiles.IsInUse(fault)
            )
        {
            damaged = true;
            Debug.LogWarning($"{path} cannot be read and is now {DamagedFiles.PutAside(path)}: {fault.Message}");
            return new T();
        }
    }

    /// <summary>Builds the list of slots from the files, when the list itself is lost. The latest career of each slot counts.</summary>
    private static OrderedDictionary<int, string> FindSlotsByTheirFiles()
    {
        var found = new OrderedDictionary<int, string>();
        var files = Directory
            .GetFiles(DataFolder.Root, GamePrefix + "*")
            .OrderBy(File.GetLastWriteTimeUtc)
            .ThenBy(file => file, StringComparer.Ordinal);
        foreach (string file in files)
            if (
                Path.GetFileName(file)[GamePrefix.Length..].Split('_') is [var slot, var uid]
                && IsUid(uid)
                && IsSlotNumber(slot, out int number)
            )
                found[number] = uid;
        return found;
    }

    private static bool IsSlotNumber(string text, out int slot) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out slot);

    /// <summary>Deletes a file, and the copies that were made of it.</summary>
    private static bool TryDelete(string path)
    {
        try
        {
            GameFiles.Delete(path);
            foreach (string copies in CopyFolders(path))
                GameFiles.DeleteFolder(copies);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"{path} cannot be deleted yet: {fault.Message}");
            return false;
        }
    }
}
