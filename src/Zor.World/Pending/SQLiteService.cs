namespace Zor.World;

/// <summary>The history database of the career in play: its finished matches, awards, injuries and moves.</summary>
[Pending("The history database: nothing is stored, so nothing has to go. Finished matches stand in the game file until then.")]
public sealed class SQLiteService
{
    public static SQLiteService Current => Game.GetInstance().sqLiteService;

    public void OpenConnection(int slotNumber) => DebugZor.Log($"The history of slot {slotNumber} would be opened.");

    public void CloseConnection() => DebugZor.Log("The history would be closed.");

    public void CloseConnectionWithGarbageCollection() => CloseConnection();

    public void DeleteDatabase(int slotNumber) => DebugZor.Log($"The history of slot {slotNumber} would be deleted.");

    /// <summary>A new career begins without a history.</summary>
    public void NewGameStarted() => DeleteDatabase(Save.CurrentSlot);

    public void LoadGameOpenConnection(int slotNumber) => OpenConnection(slotNumber);

    public void RecreateSavedGameDatabase(int slotNumber) => DeleteDatabase(slotNumber);

    /// <summary>Fills what the game file does not hold.</summary>
    public void RestoreAll() => DebugZor.Log("The history would be read.");

    /// <summary>Writes what has happened since the last save; <see cref="EndTransaction"/> makes it last.</summary>
    public bool StartTransactionAndPersist(long serverTimeTicks) => true;

    public void EndTransaction() => DebugZor.Log("The history would be kept.");

    /// <summary>The matches of the old season go.</summary>
    public void RemoveAllSingleSeasonData() => DebugZor.Log("The matches of the old season are forgotten.");
}
