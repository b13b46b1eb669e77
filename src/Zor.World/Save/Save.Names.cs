namespace Zor.World;

/// <remarks>Files of the slots. Each career has names of its own, so that one that takes a slot over never meets the files of the last.</remarks>
public static partial class Save
{
    /// <summary>The file that says which slots there are.</summary>
    public const string SlotList = "spath";

    private const string SlotsTag = "slots";
    private const string NamesTag = "names";
    private const int UidLength = 8;

    /// <summary>The part of the file names that belongs to the slot which was asked for last.</summary>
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

    /// <summary>As <see cref="GetGameFileName"/>, but never gives a slot a name.</summary>
    public static string SaveFileName(int slot) => GamePrefix + slot + "_" + GetSaveFileUidFromSlotTracker(slot);

    public static string SaveDatabaseFileName(int slot) =>
        DatabasePrefix + slot + "_" + GetSaveFileUidFromSlotTracker(slot) + DatabaseEnding;

    public static string? GetSaveFileUidFromSlotTracker(int slot) => GetSlotsDictionary().GetValueOrDefault(slot);

    public static string GetSlotTrackingFilePath() => DataFolder.PathOf(SlotList);

    /// <summary>The files that could not be deleted yet.</summary>
    public static string GetDeleteListFilePath() => DataFolder.PathOf("dlist");

    /// <summary>The slots that have names, with the part that is theirs.</summary>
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

    /// <summary>Deletes what a career that was replaced has left. What is still in use is tried again another time.</summary>
    public static void CleanUpOldSaveFiles()
    {
        // Only files of slots are ever deleted, and only in the data folder, whatever the list says.
        var files = ReadDeleteList().Where(IsSlotFile).Select(DataFolder.PathOf).ToList();
        files.ForEach(file => TryDelete(file));
        if (!files.Exists(File.Exists))
            TryDelete(GetDeleteListFilePath());
    }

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

    /// <summary>When the list of slots is lost, the careers are not: the latest of each slot is found again.</summary>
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

    /// <summary>With a career go the copies that were kept of it.</summary>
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
