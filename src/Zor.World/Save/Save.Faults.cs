namespace Zor.World;

/// <remarks>Careers that cannot be opened: what is wrong with them, and what is left. None of their files is ever deleted.</remarks>
public static partial class Save
{
    /// <summary>What is wrong with a slot's career. Reads the whole file, unlike the list of slots.</summary>
    /// <returns>Null for a career that is whole, and for an empty slot.</returns>
    public static SaveFault? FaultOf(int slot)
    {
        string path = DataFolder.PathOf(SaveFileName(slot));
        return Path.Exists(path) ? FaultIn(path) : null;
    }

    /// <summary>The latest undamaged copy of a slot's career.</summary>
    public static SaveMetadata? GoodCopyOf(int slot) => FindGoodCopy(slot)?.Metadata;

    /// <summary>Replaces a career that cannot be opened by its latest undamaged copy.</summary>
    /// <returns>False when the disk is full; then nothing changes.</returns>
    public static bool GoBackToGoodCopy(int slot)
    {
        if (FindGoodCopy(slot) is not var (game, database, _))
            return false;
        string old = SaveFileName(slot);
        if (!PutIntoSlot(game, database, slot, isOldKept: true))
            return false;
        // The copy is used up, so that next time an earlier one is tried.
        TryDelete(game);
        TryDelete(database);
        Guard(() => RenameCopies(old, SaveFileName(slot)));
        return true;
    }

    /// <summary>Tells which career a file contains and what is wrong with it, for files that others have sent.</summary>
    public static (SaveMetadata? Career, SaveFault? Fault) Examine(string file) => (ReadMetadata(file), FaultIn(file));

    /// <summary>
    /// Puts a career from a file into a slot, with its history if that lies beside the file. The slot's old career is deleted, or put aside
    /// if it could not be opened.
    /// </summary>
    /// <returns>False when the disk is full; then nothing changes.</returns>
    public static bool PutIntoSlot(string file, int slot)
    {
        string name = Path.GetFileName(file),
            history = name.StartsWith(GamePrefix, StringComparison.Ordinal)
                ? Path.Combine(Path.GetDirectoryName(file)!, DatabasePrefix + name[GamePrefix.Length..] + DatabaseEnding)
                : "";
        return PutIntoSlot(file, history, slot, isOldKept: FaultOf(slot) != null);
    }

    private static bool PutIntoSlot(string game, string database, int slot, bool isOldKept)
    {
        string uid = NewUid(),
            newGame = DataFolder.PathOf(GamePrefix + slot + "_" + uid),
            newDatabase = DataFolder.PathOf(DatabasePrefix + slot + "_" + uid + DatabaseEnding);
        try
        {
            // If copying fails, the files on this list are deleted later.
            UpdateDeleteList(newGame, newDatabase);
            if (File.Exists(database))
                GameFiles.Copy(database, newDatabase);
            GameFiles.Copy(game, newGame);
            HandOver(slot, uid, isOldKept);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"No career could be put into slot {slot}: {fault.Message}");
            CleanUpOldSaveFiles();
            return false;
        }
    }

    /// <summary>The folders beside a career's game file that hold copies of it.</summary>
    private static IEnumerable<string> CopyFolders(string path) =>
        new[] { path + GoodSaveEnding, path + SnapshotsEnding }.Where(Directory.Exists);

    /// <summary>Gives the copies of a career its new name, since they are found by it.</summary>
    private static void RenameCopies(string old, string name)
    {
        string uid = old[^UidLength..],
            newUid = name[^UidLength..];
        foreach (string folder in CopyFolders(DataFolder.PathOf(old)))
        {
            foreach (string file in Directory.GetFiles(folder))
                GameFiles.Move(file, Path.Combine(folder, Path.GetFileName(file).Replace(uid, newUid, StringComparison.Ordinal)));
            GameFiles.MoveFolder(folder, DataFolder.PathOf(name + Path.GetFileName(folder)[old.Length..]));
        }
    }

    private static SaveFault? FaultIn(string path)
    {
        try
        {
            int version = SaveFile.Read(path, GameTag).Read<int>();
            SaveFile.Read(path, ProgressTag);
            if (version > CurrentVersion)
                return SaveFault.TooNew;
            SavedParts.Check(path, version);
            return null;
        }
        catch (SaveFileException fault)
        {
            Debug.LogWarning($"The save {Path.GetFileName(path)} is damaged: {fault.Message}");
            return SaveFault.Damaged;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"The save {Path.GetFileName(path)} cannot be read: {fault.Message}");
            return SaveFault.OutOfReach;
        }
    }

    /// <summary>Searches the copies that were made before something went wrong, and those for developers.</summary>
    private static (string Game, string Database, SaveMetadata Metadata)? FindGoodCopy(int slot)
    {
        string name = SaveFileName(slot),
            database = SaveDatabaseFileName(slot)[..^DatabaseEnding.Length];
        return CopyFolders(DataFolder.PathOf(name))
            .SelectMany(folder => Directory.GetFiles(folder, name + "*"))
            .Select(file => (File: file, Metadata: ReadMetadata(file)))
            .Where(copy => copy.Metadata != null)
            .OrderByDescending(copy => MomentOf(copy.Metadata!))
            .ThenByDescending(copy => copy.Metadata!.GameDate)
            .Where(copy => FaultIn(copy.File) == null)
            .Select(copy =>
                ((string, string, SaveMetadata)?)
                    (
                        copy.File,
                        Path.Combine(
                            Path.GetDirectoryName(copy.File)!,
                            database + Path.GetFileName(copy.File)[name.Length..] + DatabaseEnding
                        ),
                        copy.Metadata!
                    )
            )
            .FirstOrDefault();
    }

    /// <summary>Makes complete files the career of a slot.</summary>
    /// <param name="isOldKept">Whether the old career is put aside instead of deleted.</param>
    /// <remarks>
    /// The order matters: if the game is killed or a file cannot be written in between, there may be one career too many, but never one too
    /// few.
    /// </remarks>
    private static void HandOver(int slot, string uid, bool isOldKept)
    {
        string[] old = [SaveFileName(slot), SaveDatabaseFileName(slot)];
        if (!isOldKept)
            PayBackWhatGoes(slot);
        WriteDeleteList([.. ReadDeleteList().Where(name => !name.Contains(uid, StringComparison.Ordinal))]);
        var slots = GetSlotsDictionary();
        slots[slot] = uid;
        WriteSlots(slots);
        if (isOldKept)
            foreach (string name in old)
                DamagedFiles.PutAside(DataFolder.PathOf(name));
        else
            UpdateDeleteList(old[0], old[1]);
        CleanUpOldSaveFiles();
    }
}
