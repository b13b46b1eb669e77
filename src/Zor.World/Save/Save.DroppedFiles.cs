namespace Zor.World;

/// <remarks>Careers whose files a user has copied into the data folder.</remarks>
public static partial class Save
{
    private const string OldPrefix = "Zor24_";

    /// <summary>Gives copied careers their slot, unless it is taken: then their files stay as they are. To be called before the slots are listed.</summary>
    public static void CheckForNewlyDroppedSaveFiles()
    {
        CleanUpOldSaveFiles();
        ForgetLostSlots();
        var known = GetSlotsDictionary().Select(entry => GamePrefix + entry.Key + "_" + entry.Value).Concat(ReadDeleteList()).ToHashSet();
        foreach (string stem in FindCareers().Where(stem => !known.Contains(GamePrefix + stem)))
        {
            // A name without a number counts as one of the first slot.
            int slot = IsSlotNumber(stem.Split('_')[0], out int number) ? number : 0;
            if (GetSaveFileUidFromSlotTracker(slot) != null)
                continue;
            // The changes that wait for it are only found under its old name.
            if (!Guard(() => FinishHistory(stem)))
                continue;
            string game = GetGameFilePath(slot),
                database = GetDatabaseFilePath(slot);
            // Without its history, the career would begin a new one.
            if (Adopt(DatabasePrefix + stem + DatabaseEnding, database) && Adopt(OldPrefix + stem + DatabaseEnding, database))
                Adopt(GamePrefix + stem, game);
        }
    }

    /// <summary>
    /// Completes saves that were interrupted when a game was killed, and deletes their leftovers. To be called at the start, while nothing
    /// is being saved.
    /// </summary>
    public static void DeleteLeftovers()
    {
        // Copied careers have no slot yet.
        var careers = FindCareers();
        foreach (string stem in careers)
            Guard(() => FinishHistory(stem));
        // History data that could not be added yet is kept, if its career is still there.
        var histories = careers.ConvertAll(stem => DatabasePrefix + stem + DatabaseEnding);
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

    /// <summary>Frees slots whose files are all gone. A career that has lost only its history can still be played.</summary>
    private static void ForgetLostSlots()
    {
        foreach (int slot in GetSlotsDictionary().Keys.ToList())
            if (!Path.Exists(DataFolder.PathOf(SaveDatabaseFileName(slot))) && !Path.Exists(DataFolder.PathOf(SaveFileName(slot))))
                RemoveSlotFromSlotTracker(slot);
    }

    /// <summary>The stems of all careers in the data folder: the slot number, and in newer ones also the career's id.</summary>
    private static List<string> FindCareers()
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

    /// <returns>False when another program holds the file.</returns>
    private static bool Adopt(string name, string path)
    {
        string dropped = DataFolder.PathOf(name);
        if (!File.Exists(dropped) || File.Exists(path))
            return true;
        try
        {
            GameFiles.Move(dropped, path);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"{dropped} gets no slot yet: {fault.Message}");
            return false;
        }
    }
}
