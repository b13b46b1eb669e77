namespace Zor.World;

/// <remarks>Careers whose files somebody has copied into the data folder.</remarks>
public static partial class Save
{
    private const string OldPrefix = "Zor24_";

    /// <summary>Gives copied careers a slot, a free one when theirs is taken. To be called before the slots are listed.</summary>
    public static void CheckForNewlyDroppedSaveFiles()
    {
        CleanUpOldSaveFiles();
        ForgetLostSlots();
        var known = GetSlotsDictionary().Select(entry => GamePrefix + entry.Key + "_" + entry.Value).Concat(ReadDeleteList()).ToHashSet();
        foreach (string stem in DroppedCareers().Where(stem => !known.Contains(GamePrefix + stem)))
        {
            // A name without a number would belong to the first slot.
            int slot = IsSlotNumber(stem.Split('_')[0], out int number) ? number : 0;
            if (GetSaveFileUidFromSlotTracker(slot) != null)
            {
                // A history alone is no career.
                if (!File.Exists(DataFolder.PathOf(GamePrefix + stem)))
                    continue;
                // The first ones are each for careers of one kind.
                slot = FirstFreeSlot(LeastSlots);
            }
            string game = GetGameFilePath(slot),
                database = GetDatabaseFilePath(slot);
            Adopt(DatabasePrefix + stem + DatabaseEnding, database);
            Adopt(OldPrefix + stem + DatabaseEnding, database);
            Adopt(GamePrefix + stem, game);
        }
    }

    /// <summary>Ends what games that were killed have begun, and clears away what is left of it. To be called at the start, while nobody writes.</summary>
    public static void DeleteLeftovers()
    {
        foreach (int slot in GetSlotsDictionary().Keys)
            Guard(() => FinishHistory(slot));
        // What could not be brought into a history waits on, but only for a career that has a slot.
        var histories = GetSlotsDictionary().Keys.Select(SaveDatabaseFileName).ToList();
        var leftovers = new[] { DatabasePrefix + "*.new*", "Zor24_save_TEMP", "StaticData.db.*.new", ".probe-*" }
            .SelectMany(names => Directory.GetFiles(DataFolder.Root, names))
            .Where(file => !histories.Exists(name => Path.GetFileName(file).StartsWith(name, StringComparison.Ordinal)));
        foreach (string file in leftovers)
            TryDelete(file);
    }

    private static int FirstFreeSlot(int from)
    {
        var taken = GetSlotsDictionary();
        while (taken.ContainsKey(from))
            from++;
        return from;
    }

    /// <summary>A slot whose files are all gone is free. A career that has lost only its history can still be played.</summary>
    private static void ForgetLostSlots()
    {
        foreach (int slot in GetSlotsDictionary().Keys.ToList())
            if (!Path.Exists(DataFolder.PathOf(SaveDatabaseFileName(slot))) && !Path.Exists(DataFolder.PathOf(SaveFileName(slot))))
                RemoveSlotFromSlotTracker(slot);
    }

    /// <summary>What the two files of each career have in common: the slot, and in newer ones the career's own mark.</summary>
    private static List<string> DroppedCareers()
    {
        var names = Directory
            .GetFiles(DataFolder.Root, OldPrefix + "*")
            .Select(file => Path.GetFileName(file))
            .Order(StringComparer.Ordinal)
            .ToList();
        var databases = names
            .Where(name => name.EndsWith(DatabaseEnding, StringComparison.OrdinalIgnoreCase))
            .Select(name => name[..^DatabaseEnding.Length])
            .Select(name => name[(name.StartsWith(DatabasePrefix, StringComparison.Ordinal) ? DatabasePrefix : OldPrefix).Length..]);
        var games = names
            .Where(name => name.StartsWith(GamePrefix, StringComparison.Ordinal))
            .Select(name => name[GamePrefix.Length..])
            .Where(stem => IsSlotNumber(stem.Split('_')[0], out _) && !stem.Contains('.', StringComparison.Ordinal));
        return databases.Concat(games).Distinct().ToList();
    }

    private static void Adopt(string name, string path)
    {
        string dropped = DataFolder.PathOf(name);
        if (!File.Exists(dropped) || File.Exists(path))
            return;
        try
        {
            GameFiles.Move(dropped, path);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"{dropped} gets no slot yet: {fault.Message}");
        }
    }
}
