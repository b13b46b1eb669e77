using SQLite;

namespace Zor.World;

/// <summary>The saves of the career, which show whether the game file and the history belong together.</summary>
public sealed class SaveInfoTbl(SQLiteConnection connection) : DataServiceTbl<SaveInfoRec>(connection)
{
    public void Persist(long serverTicks) =>
        dbConnection.Insert(new SaveInfoRec { SaveDateServerTimeTicks = serverTicks.ToString(CultureInfo.InvariantCulture) });

    /// <summary>
    /// Whether a save belongs to this career. The history may come from a later save, if the user has put an older game file back.
    /// </summary>
    public bool Knows(string serverTicks) => Rows.Any(row => row.SaveDateServerTimeTicks == serverTicks);

    /// <returns>Null before the first save.</returns>
    public string? GetLastSaveServerTimeTicks() => Rows.OrderByDescending(row => row.SaveInfoId).FirstOrDefault()?.SaveDateServerTimeTicks;
}
