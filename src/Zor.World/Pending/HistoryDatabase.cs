namespace Zor.World;

/// <summary>Where a career keeps its finished matches and awards.</summary>
[Pending("The history database: nothing is stored, so nothing has to go.")]
public static class HistoryDatabase
{
    public static void RemoveAllSingleSeasonData() => DebugZor.Log("The matches of the old season are forgotten.");

    public static void NewGameStarted() => DebugZor.Log("A new career begins without a history.");
}
