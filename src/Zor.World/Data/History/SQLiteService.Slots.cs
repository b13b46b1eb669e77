using SQLite;

namespace Zor.World;

/// <remarks>The way into a slot and out of it.</remarks>
public sealed partial class SQLiteService
{
    /// <summary>Adds what has happened since the last save, and writes all of it beside the slot's history. <see cref="EndTransaction"/> then puts it in its place.</summary>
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
            waitingFor = Save.GetDatabaseFilePath(slotNumber);
            File.Delete(waitingFor + WaitingEnding);
            using var file = Open(waitingFor + WaitingEnding);
            Copy(connection, file);
        }
        catch (Exception fault)
        {
            // Rows that were taken back must not be looked for.
            game.g_season.Schedule.ForgetStoredAfter(fixtureTableManager.fixtureTbl.LastId);
            throw new InvalidOperationException($"SQLiteService.Persist() failed. {fault.Message}", fault);
        }
    }

    /// <summary>The game file is in its place, and so comes the history that belongs to it.</summary>
    public void EndTransaction()
    {
        File.Move(waitingFor + WaitingEnding, waitingFor!, overwrite: true);
        waitingFor = null;
    }

    /// <summary>The save has failed: the slot keeps the history that it has.</summary>
    public void DropTransaction()
    {
        if (waitingFor != null)
            File.Delete(waitingFor + WaitingEnding);
        waitingFor = null;
    }

    /// <summary>Opens a slot's history and fills what the game file does not hold.</summary>
    /// <param name="lastSave">The mark of the save from which the game file comes.</param>
    /// <exception cref="SQLiteException">It is damaged.</exception>
    public void LoadGame(int slotNumber, string lastSave)
    {
        string path = Save.GetDatabaseFilePath(slotNumber);
        if (!TryReadWaiting(path + WaitingEnding, lastSave))
        {
            NewGameStarted();
            if (File.Exists(path) && !TryRead(path, lastSave))
                Debug.LogError($"The history of slot {slotNumber} belongs to another save than the game file.");
        }
        playerInjuryTbl.RestoreAll();
        ClubTransferRequirementsTbl.RestoreAll();
        Game.GetInstance().g_season.Schedule.ForgetStoredAfter(fixtureTableManager.fixtureTbl.LastId);
    }

    /// <summary>A game that was killed between the two files of a save has left its history under this name; one that was killed earlier, a part of it.</summary>
    private bool TryReadWaiting(string path, string lastSave)
    {
        try
        {
            return File.Exists(path) && TryRead(path, lastSave);
        }
        catch (SQLiteException fault)
        {
            Debug.LogWarning($"{path} was never finished: {fault.Message}");
            return false;
        }
    }

    /// <returns>Whether it is the history of that save.</returns>
    private bool TryRead(string path, string lastSave)
    {
        using (var file = Open(path))
            Copy(file, connection);
        string answer = connection.ExecuteScalar<string>("PRAGMA quick_check(1)");
        if (answer != "ok")
            throw SQLiteException.New(SQLite3.Result.Corrupt, answer);
        CreateTables();
        return saveInfoTbl.GetLastSaveServerTimeTicks() == lastSave;
    }
}
