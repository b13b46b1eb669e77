namespace Zor.World;

/// <remarks>The list of slots, and what the user does with them.</remarks>
public static partial class Save
{
    private const int UsualSlots = 10;
    private const int LeastSlots = 2;
    private const int MostSlots = 100;
    private const int LongestName = 100;
    private const string SlotCountKey = "prefserversaveslots";

    private static int lastSelectedSaveSlot = -1;

    /// <summary>The slot to continue with: the one chosen last, else that of the latest save; -1 when there is none.</summary>
    public static int LastSelectedSaveSlot
    {
        get => lastSelectedSaveSlot >= 0 ? lastSelectedSaveSlot : GetRecentSave();
        set => lastSelectedSaveSlot = value;
    }

    /// <summary>How many slots the user has.</summary>
    public static int NumSlots
    {
        get
        {
            string text = Settings.GetString(SlotCountKey);
            int count = text == "" ? Settings.GetInt(SlotCountKey, UsualSlots) : 0;
            if (text != "" && !int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out count))
            {
                Debug.LogWarning($"The setting {SlotCountKey} is no number: {text}");
                count = UsualSlots;
            }
            return Math.Clamp(count, LeastSlots, MostSlots);
        }
    }

    public static void AddSlots(int count)
    {
        if (count <= 0)
            return;
        Settings.SetInt(SlotCountKey, NumSlots + count);
        // The user has paid for them, so they must not be lost if the game crashes.
        Settings.Save();
    }

    /// <returns>Null for an empty slot. If the file cannot be read, the name is empty.</returns>
    public static SaveMetadata? LoadMetaData(int slot) => LoadMetaData(slot, GetSaveFileUidFromSlotTracker(slot));

    /// <summary>
    /// The careers by slot, in order. Careers in slots that the user no longer has are included, since the purchase of extra slots can be
    /// lost.
    /// </summary>
    public static OrderedDictionary<int, SaveMetadata> GetSaveGameSlotMetadata()
    {
        var found = new OrderedDictionary<int, SaveMetadata>();
        foreach (var (slot, uid) in GetSlotsDictionary().OrderBy(entry => entry.Key))
            if (LoadMetaData(slot, uid) is { } metadata)
                found.Add(slot, metadata);
        return found;
    }

    /// <summary>The latest save. Of saves made at the same moment the lower slot counts.</summary>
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

    /// <summary>Deletes a career for good. If it cannot be opened, its files are put aside instead.</summary>
    public static void DeleteSaveGame(int slot)
    {
        bool isWhole = FaultOf(slot) == null;
        if (isWhole && slot != CurrentSlot)
            PayBackWhatGoes(slot);
        foreach (string path in new[] { SaveFileName(slot), SaveDatabaseFileName(slot) }.Select(DataFolder.PathOf))
            if (!isWhole)
                DamagedFiles.PutAside(path);
            else if (!TryDelete(path))
                Debug.LogError($"Save::DeleteSaveGame() - failed to delete from slot {slot}");
    }

    /// <summary>When the save was made, but never later than now: with a date in the future it would stay first for years.</summary>
    private static DateTime MomentOf(SaveMetadata save)
    {
        var now = AppState.Clock.GetLocalNow().DateTime;
        return save.SaveDate < now ? save.SaveDate : now;
    }

    /// <summary>Pays back what the user bought for a career that is about to be deleted, if it was never saved with it.</summary>
    private static void PayBackWhatGoes(int slot)
    {
        if (LoadMetaData(slot) is { SaveUID: not "" } career)
            CustomerDataController.PayBackUnsaved(career.SaveUID, isDeleted: true);
    }

    private static SaveMetadata? LoadMetaData(int slot, string? uid)
    {
        string path = DataFolder.PathOf(GamePrefix + slot + "_" + uid);
        if (uid == null || !Path.Exists(path))
            return null;
        return ReadMetadata(path)
            ?? new SaveMetadata
            {
                SaveDate = File.GetLastWriteTime(path),
                SaveUID = uid,
                DataPackID = DataPackController.GetInstance().GetSelectedDataPackId(),
            };
    }

    private static SaveMetadata? ReadMetadata(string path)
    {
        try
        {
            var metadata = SaveFile.Read(path, MetadataTag).Read<SaveMetadata>();
            // The game never writes such a long name. A damaged one could keep the title page busy for minutes.
            if (metadata.Name.Length > LongestName)
                metadata.Name = metadata.Name[..LongestName];
            return metadata;
        }
        catch (Exception fault) when (fault is SaveFileException or IOException or UnauthorizedAccessException or ArgumentException)
        {
            Debug.LogWarning($"The save {Path.GetFileName(path)} does not say whose it is: {fault.Message}");
            return null;
        }
    }
}
