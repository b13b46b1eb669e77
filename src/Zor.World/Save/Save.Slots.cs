namespace Zor.World;

/// <remarks>The list of slots, and what the user does with them.</remarks>
public static partial class Save
{
    private const int UsualSlots = 10;
    private const int LeastSlots = 2;
    private const string SlotCountKey = "prefserversaveslots";

    private static int lastSelectedSaveSlot = -1;

    /// <summary>The slot to go on with: the one chosen last, else the latest save; -1 without any.</summary>
    public static int LastSelectedSaveSlot
    {
        get => lastSelectedSaveSlot >= 0 ? lastSelectedSaveSlot : GetRecentSave();
        set => lastSelectedSaveSlot = value;
    }

    private static int SlotCount
    {
        get
        {
            string text = Settings.GetString(SlotCountKey);
            if (text == "")
                return Settings.GetInt(SlotCountKey, UsualSlots);
            if (int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int count))
                return count;
            Debug.LogWarning($"The setting {SlotCountKey} is no number: {text}");
            return UsualSlots;
        }
    }

    /// <summary>How many slots are offered.</summary>
    public static int NumSlots => Math.Max(LeastSlots, SlotCount);

    public static void AddSlots(int count)
    {
        if (count > 0)
            Settings.SetInt(SlotCountKey, NumSlots + count);
    }

    /// <returns>Null for a slot without a career that can be read.</returns>
    public static SaveMetadata? LoadMetaData(int slot)
    {
        string path = DataFolder.PathOf(SaveFileName(slot));
        return File.Exists(path) ? ReadMetadata(path) : null;
    }

    /// <summary>The careers by slot, in the order of the slots.</summary>
    public static OrderedDictionary<int, SaveMetadata> GetSaveGameSlotMetadata()
    {
        var found = new OrderedDictionary<int, SaveMetadata>();
        int slots = SlotCount;
        for (int slot = 0; slot < slots; slot++)
            if (LoadMetaData(slot) is { } metadata)
                found.Add(slot, metadata);
        return found;
    }

    /// <summary>Of saves made at the same moment the lower slot counts.</summary>
    public static int GetMostRecentSaveID(OrderedDictionary<int, SaveMetadata>? saves)
    {
        saves ??= GetSaveGameSlotMetadata();
        return saves.Count == 0 ? -1 : saves.MaxBy(save => save.Value.SaveDate).Key;
    }

    public static int GetRecentSave() => GetMostRecentSaveID(null);

    /// <returns>Slot 0 and null when there is no save.</returns>
    public static (int Slot, SaveMetadata? Metadata) GetMostRecentSaveFromAllModes()
    {
        var saves = GetSaveGameSlotMetadata();
        int slot = GetMostRecentSaveID(saves);
        return slot < 0 ? (0, null) : (slot, saves[slot]);
    }

    /// <summary>Throws a career away for good.</summary>
    public static void DeleteSaveGame(int slot)
    {
        try
        {
            string path = DataFolder.PathOf(SaveFileName(slot));
            if (!File.Exists(path))
                return;
            File.Delete(path);
            File.Delete(DataFolder.PathOf(SaveDatabaseFileName(slot)));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"Save::DeleteSaveGame() - failed to delete from slot {slot} - {fault.Message}");
        }
    }

    private static SaveMetadata? ReadMetadata(string path)
    {
        try
        {
            return SaveFile.Read(path, MetadataTag).Read<SaveMetadata>();
        }
        catch (Exception fault) when (fault is SaveFileException or IOException or UnauthorizedAccessException or ArgumentException)
        {
            Debug.LogWarning($"The save {Path.GetFileName(path)} cannot be read: {fault.Message}");
            return null;
        }
    }
}
