using System.Buffers;
using System.Runtime.InteropServices;
using SQLite;
using SQLitePCL;

namespace Zor.World;

/// <remarks>Saves the history to a slot, and loads it from there.</remarks>
public sealed partial class SQLiteService
{
    /// <summary>
    /// Adds what has happened since the last save, and begins to write the changes to a file beside the slot's history. <see
    /// cref="EndTransaction"/> then brings them into it.
    /// </summary>
    /// <param name="save">The moment of the save.</param>
    public void StartTransactionAndPersist(int slotNumber, DateTimeOffset save)
    {
        var game = Game.GetInstance();
        string path = Save.GetDatabaseFilePath(slotNumber);
        KeepUnknown(path);
        try
        {
            TransfersController.GetInstance().HistoryManager.PersistTransferHistory();
            squadActivityRoleDataTbl.Persist();
            connection.RunInTransaction(() =>
            {
                game.g_season.Schedule.PersistPlayedFixtures();
                game.g_injuredPlayers.Persist();
                ClubList.Persist();
                saveInfoTbl.Persist(save.UtcTicks);
            });
            var pages = raw.sqlite3_serialize(connection.Handle, "main", out long length, raw.SQLITE_SERIALIZE_NOCOPY);
            waiting = (
                path,
                save.DateTime,
                Task.Run(() =>
                    StoredHistory.Prepare(
                        path,
                        stored,
                        save.DateTime,
                        length,
                        (start, piece, size) => Marshal.Copy(pages + (nint)start, piece, 0, size)
                    )
                )
            );
        }
        catch (Exception fault)
        {
            // The database has dropped the new rows, so matches must not refer to them.
            game.g_season.Schedule.ForgetStoredAfter(fixtureTableManager.fixtureTbl.LastId);
            throw new InvalidOperationException($"SQLiteService.Persist() failed. {fault.Message}", fault);
        }
    }

    /// <summary>Waits until all changes are on the disk. Meanwhile the career may be read, but must not change.</summary>
    public void WaitForHistory() => waiting!.Value.Writing.GetAwaiter().GetResult();

    /// <summary>Brings the changes into the slot's history.</summary>
    /// <param name="game">The game file of the same save, which must already be in its place.</param>
    /// <exception cref="InvalidDataException">The changes are gone, so the save has to be repeated.</exception>
    public void EndTransaction(string game)
    {
        var (path, save, writing) = waiting!.Value;
        // The game file needs the changes now, so nothing that fails from here on may drop them.
        waiting = null;
        // Unless all goes well, the next save writes the whole history.
        stored = new StoredHistory(path, []);
        try
        {
            // Without this, a power failure could leave the new history with the old game file.
            using (var file = GameFiles.OpenWrite(game))
                GameFiles.FlushToDisk(file);
        }
        catch (Exception fault) when (GameFiles.IsInUse(fault))
        {
            Debug.LogWarning(
                $"Another program holds {game}, so {path} will be brought up to date by the next save or load: {fault.Message}"
            );
            return;
        }
        try
        {
            if (!StoredHistory.Finish(path, save))
                throw new InvalidDataException("Another program has removed or damaged the changes of the history.");
            stored = new StoredHistory(path, writing.Result);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"{path} will be brought up to date by the next save or load: {fault.Message}");
            // On a full disk it is half written now. That was the game itself, so the next save needs no copy of it.
            if (!GameFiles.IsInUse(fault))
                stored = new StoredHistory(path, []);
        }
    }

    /// <summary>Drops the changes of a save that has failed: the slot keeps the history that it has.</summary>
    public void DropTransaction()
    {
        if (waiting is not var (path, save, writing))
            return;
        // The error of this task, or an earlier one, has already been reported.
        writing.ContinueWith(done => done.Exception).Wait();
        StoredHistory.Drop(path, save);
        waiting = null;
    }

    /// <summary>Begins to read a slot's history on a worker thread, since it takes as long as all the rest of the career.</summary>
    /// <returns>What <see cref="LoadGame"/> waits for; null for a slot without a history.</returns>
    internal static Task<(SQLiteConnection Tables, StoredHistory Stored)?> ReadAhead(int slotNumber)
    {
        string path = Save.GetDatabaseFilePath(slotNumber);
        return Background.Ahead(() => File.Exists(path) ? Read(path) : ((SQLiteConnection, StoredHistory)?)null);
    }

    /// <summary>Makes a slot's history that of the career, and restores from it what the game file does not hold.</summary>
    /// <param name="lastSave">The mark of the save from which the game file comes.</param>
    /// <returns>False when the history ends with an earlier save.</returns>
    /// <exception cref="SQLiteException">The history is damaged.</exception>
    /// <exception cref="FileNotFoundException">There is no history.</exception>
    /// <exception cref="InvalidDataException">It has nothing in common with that of the career, or nobody knows what.</exception>
    internal bool LoadGame(string path, string lastSave, Task<(SQLiteConnection Tables, StoredHistory Stored)?> reading)
    {
        var (tables, there) = reading.GetAwaiter().GetResult() ?? throw new FileNotFoundException("There is none.");
        CloseConnection();
        OpenTables(tables);
        stored = there;
        var game = Game.GetInstance();
        string common =
            saveInfoTbl.LastSave == lastSave || TakeFromOlderGame(path, lastSave)
                ? lastSave
                : saveInfoTbl.LastOf([.. game.App.EarlierSaves, lastSave]);
        bool isWhole = common == lastSave,
            goesOn = common != saveInfoTbl.LastSave;
        if (goesOn && saveInfoTbl.GoBackTo(common))
        {
            // The file knows more than the career now.
            (HasGoneBack, stored) = (isWhole, null);
            // Another machine has gone on from the same save, and the injuries are those that happened there.
            if (!isWhole)
                playerInjuryTbl.RecreateTable();
        }
        else if (goesOn && !isWhole)
        {
            throw new InvalidDataException("Another machine has gone on with the history, and nobody knows from where.");
        }
        if (!isWhole)
            game.g_season.Schedule.FindStored(fixtureTableManager.fixtureTbl.GetItems());
        // Older games have not done this when they saved.
        saveInfoTbl.NoteEnds();
        playerInjuryTbl.RestoreAll();
        ClubTransferRequirementsTbl.RestoreAll();
        squadActivityRoleDataTbl.RestoreAll();
        game.g_season.Schedule.ForgetStoredAfter(fixtureTableManager.fixtureTbl.LastId);
        return isWhole;
    }

    /// <summary>
    /// Keeps a copy of what a save is about to replace, unless the career knows all of it. In a synchronised folder, the right history may
    /// arrive after the career has gone on without it.
    /// </summary>
    private void KeepUnknown(string path)
    {
        if (!File.Exists(path) || stored?.IsStillAt(path) == true)
            return;
        if (!Knows(path))
        {
            string copy = DamagedFiles.KeepCopy(path, "history-kept");
            // The user may close the window without seeing the title page again.
            Shell.Current.ShowToast(Translation.GetText("history-kept", ("File", Path.GetFileName(copy))), ToastKind.Bad);
        }
        stored = new StoredHistory(path, []);
    }

    /// <summary>Whether a history ends with a save that is in that of the career too.</summary>
    private bool Knows(string path)
    {
        try
        {
            var (tables, _) = Read(path);
            using (tables)
                return new SaveInfoTbl(tables).LastSave is { } last
                    && saveInfoTbl.GetItems().Any(save => save.SaveDateServerTimeTicks == last);
        }
        catch (SQLiteException)
        {
            return false;
        }
    }

    /// <summary>
    /// Games before version 32 of the saves wrote each history as a whole beside the last one. If it could not take its place, it is still
    /// there, and the next save puts it into the slot.
    /// </summary>
    private bool TakeFromOlderGame(string path, string lastSave)
    {
        foreach (string file in StoredHistory.LeftBeside(path))
            try
            {
                var (tables, _) = Read(file);
                if (new SaveInfoTbl(tables).LastSave == lastSave)
                {
                    CloseConnection();
                    OpenTables(tables);
                    stored = null;
                    return true;
                }
                tables.Dispose();
            }
            catch (SQLiteException fault)
            {
                Debug.LogWarning($"{file} is no whole history: {fault.Message}");
            }
        return false;
    }

    /// <summary>Copies a history into memory.</summary>
    private static (SQLiteConnection, StoredHistory) Read(string path)
    {
        var copy = OpenEmpty();
        try
        {
            var stored = Fill(copy, path);
            string answer = copy.ExecuteScalar<string>("PRAGMA quick_check(1)");
            return answer == "ok" ? (copy, stored) : throw SQLiteException.New(SQLite3.Result.Corrupt, answer);
        }
        catch
        {
            copy.Dispose();
            throw;
        }
    }

    /// <summary>
    /// Reads the file into one block of memory, which several cores fill. Getting the memory page by page would take longer than all the
    /// rest.
    /// </summary>
    private static StoredHistory Fill(SQLiteConnection copy, string path)
    {
        const int Owned = raw.SQLITE_DESERIALIZE_FREEONCLOSE | raw.SQLITE_DESERIALIZE_RESIZEABLE;
        const int PartSize = 256 * StoredHistory.PieceSize;
        // While the file is open, no other program can lock it. An error within the loop would count as damage.
        using var whole = GameFiles.OpenRead(path);
        long length = whole.Length;
        var sums = StoredHistory.SumsFor(length);
        var memory = raw.sqlite3_malloc64(length);
        Parallel.For(
            0,
            (int)((length + PartSize - 1) / PartSize),
            part =>
            {
                long start = (long)part * PartSize;
                int size = (int)Math.Min(PartSize, length - start);
                byte[] content = ArrayPool<byte>.Shared.Rent(size);
                using var file = GameFiles.OpenRead(path);
                file.Position = start;
                file.ReadExactly(content, 0, size);
                Marshal.Copy(content, 0, memory + (nint)start, size);
                for (int done = 0; done < size; done += StoredHistory.PieceSize)
                    sums[(start + done) / StoredHistory.PieceSize] = StoredHistory.Sum(
                        content.AsSpan(done, Math.Min(StoredHistory.PieceSize, size - done))
                    );
                ArrayPool<byte>.Shared.Return(content);
            }
        );
        int result = raw.sqlite3_deserialize(copy.Handle, "main", memory, length, length, Owned);
        if (result != raw.SQLITE_OK)
            throw SQLiteException.New((SQLite3.Result)result, "It cannot be taken over.");
        return new StoredHistory(path, sums);
    }
}
