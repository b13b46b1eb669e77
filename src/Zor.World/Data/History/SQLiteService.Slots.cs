using System.Buffers;
using System.Runtime.InteropServices;
using SQLite;
using SQLitePCL;

namespace Zor.World;

/// <remarks>The way into a slot and out of it.</remarks>
public sealed partial class SQLiteService
{
    /// <summary>Adds what has happened since the last save, and begins to write all of it beside the slot's history. <see cref="EndTransaction"/> then puts it in its place.</summary>
    public void StartTransactionAndPersist(int slotNumber, long serverTimeTicks)
    {
        var game = Game.GetInstance();
        try
        {
            TransfersController.GetInstance().HistoryManager.PersistTransferHistory();
            connection.RunInTransaction(() =>
            {
                game.g_season.Schedule.PersistPlayedFixtures();
                game.g_injuredPlayers.Persist();
                ClubList.Persist();
                saveInfoTbl.Persist(serverTimeTicks);
            });
            string place = Save.GetDatabaseFilePath(slotNumber),
                // Under a name of its own: the history that belongs to the slot's game file may still wait there, too.
                path = $"{place}.{Path.GetRandomFileName()}{WaitingEnding}";
            waiting = (path, place);
            writing = Task.Run(() =>
            {
                using var file = Open(path);
                Copy(connection, file);
            });
        }
        catch (Exception fault)
        {
            // Rows that were taken back must not be looked for.
            game.g_season.Schedule.ForgetStoredAfter(fixtureTableManager.fixtureTbl.LastId);
            throw new InvalidOperationException($"SQLiteService.Persist() failed. {fault.Message}", fault);
        }
    }

    /// <summary>Returns when the slot's next history is whole. The career may be read meanwhile, and must not change.</summary>
    public void WaitForHistory() => writing.GetAwaiter().GetResult();

    /// <summary>The game file is in its place, and so comes the history that belongs to it.</summary>
    public void EndTransaction()
    {
        var (path, place) = waiting!.Value;
        waiting = null;
        TakePlace(path, place);
        DropWaiting(place, path);
    }

    /// <summary>The save has failed: the slot keeps the history that it has.</summary>
    public void DropTransaction()
    {
        if (waiting is not var (path, _))
            return;
        // Its own failure has been told, or another one before it.
        writing.ContinueWith(done => done.Exception).Wait();
        GameFiles.Drop(path);
        waiting = null;
    }

    /// <summary>Begins to read a slot's history on a worker, since it takes as long as all the rest of the career.</summary>
    /// <returns>What <see cref="LoadGame"/> waits for; null for a slot without a history.</returns>
    public static Task<SQLiteConnection?> ReadAhead(int slotNumber)
    {
        string path = Save.GetDatabaseFilePath(slotNumber);
        return Background.Ahead(() => File.Exists(path) ? Read(path) : null);
    }

    /// <summary>Takes a slot's history over and fills what the game file does not hold.</summary>
    /// <param name="lastSave">The mark of the save from which the game file comes.</param>
    /// <exception cref="SQLiteException">It is damaged.</exception>
    /// <exception cref="IOException">There is none, or only that of another career.</exception>
    public void LoadGame(int slotNumber, string lastSave, Task<SQLiteConnection?> stored)
    {
        string place = Save.GetDatabaseFilePath(slotNumber);
        string? waited = Array.Find(WaitingFor(place), path => TryRead(path, lastSave));
        if (waited != null)
        {
            // Nobody may be reading what is replaced.
            stored.ContinueWith(done => done.IsCompletedSuccessfully ? done.Result : null).Result?.Dispose();
            TakePlace(waited, place);
        }
        else
        {
            Use(stored.GetAwaiter().GetResult() ?? throw new FileNotFoundException("There is none."));
            if (!saveInfoTbl.Knows(lastSave))
                throw new InvalidDataException("It belongs to another career.");
        }
        // The others belong to saves that never ended.
        DropWaiting(place, waited);
        playerInjuryTbl.RestoreAll();
        ClubTransferRequirementsTbl.RestoreAll();
        Game.GetInstance().g_season.Schedule.ForgetStoredAfter(fixtureTableManager.fixtureTbl.LastId);
    }

    /// <summary>What saves have left beside a slot's history: the next one if the game was killed before it took its place or somebody holds the last, else a part of one.</summary>
    private static string[] WaitingFor(string place) =>
        Directory.GetFiles(Path.GetDirectoryName(place)!, Path.GetFileName(place) + "*" + WaitingEnding);

    /// <summary>With the journals that a killed game leaves beside them.</summary>
    /// <param name="kept">One that may not have got its place yet.</param>
    private static void DropWaiting(string place, string? kept)
    {
        foreach (string path in Directory.GetFiles(Path.GetDirectoryName(place)!, Path.GetFileName(place) + "*" + WaitingEnding + "*"))
            if (path != kept)
                GameFiles.Drop(path);
    }

    /// <summary>Where that fails, the next load finds it beside its place.</summary>
    private static void TakePlace(string path, string place)
    {
        try
        {
            GameFiles.Move(path, place);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"{path} has to wait for its place: {fault.Message}");
        }
    }

    private bool TryRead(string path, string lastSave)
    {
        try
        {
            Use(Read(path));
            return saveInfoTbl.GetLastSaveServerTimeTicks() == lastSave;
        }
        catch (SQLiteException fault)
        {
            Debug.LogWarning($"{path} was never finished: {fault.Message}");
            return false;
        }
    }

    /// <summary>Copies a history into memory.</summary>
    private static SQLiteConnection Read(string path)
    {
        var copy = Open(":memory:");
        try
        {
            Fill(copy, path);
            string answer = copy.ExecuteScalar<string>("PRAGMA quick_check(1)");
            return answer == "ok" ? copy : throw SQLiteException.New(SQLite3.Result.Corrupt, answer);
        }
        catch
        {
            copy.Dispose();
            throw;
        }
    }

    /// <summary>Hands the file over in one piece, which several cores fill: page by page its memory takes longer to get than all the rest.</summary>
    private static void Fill(SQLiteConnection copy, string path)
    {
        const int Owned = raw.SQLITE_DESERIALIZE_FREEONCLOSE | raw.SQLITE_DESERIALIZE_RESIZEABLE;
        const int PartSize = 1 << 20;
        long length = new FileInfo(path).Length;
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
                ArrayPool<byte>.Shared.Return(content);
            }
        );
        int result = raw.sqlite3_deserialize(copy.Handle, "main", memory, length, length, Owned);
        if (result != raw.SQLITE_OK)
            throw SQLiteException.New((SQLite3.Result)result, "It cannot be taken over.");
    }

    private void Use(SQLiteConnection history)
    {
        CloseConnection();
        OpenTables(history);
    }
}
