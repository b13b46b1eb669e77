using SQLite;

namespace Zor.World;

/// <summary>The saves of the career, which show whether the game file and the history belong together.</summary>
public sealed class SaveInfoTbl(SQLiteConnection connection) : DataServiceTbl<SaveInfoRec>(connection)
{
    /// <summary>The mark of the save from which the history comes; null before the first one.</summary>
    public string? LastSave => Rows.OrderByDescending(row => row.SaveInfoId).FirstOrDefault()?.SaveDateServerTimeTicks;

    /// <summary>To be called when everything else of the save is in its table.</summary>
    public void Persist(long serverTicks)
    {
        dbConnection.Insert(new SaveInfoRec { SaveDateServerTimeTicks = serverTicks.ToString(CultureInfo.InvariantCulture) });
        NoteEnds();
    }

    /// <summary>Notes where the tables end with the last save, unless that is known.</summary>
    public void NoteEnds() =>
        dbConnection.Execute(
            "update SaveInfoRec set LastIds = (select json_group_object(name, seq) from sqlite_sequence) "
                + "where LastIds is null and SaveInfoId = (select max(SaveInfoId) from SaveInfoRec)"
        );

    /// <summary>The last of a career's saves that the history knows.</summary>
    /// <exception cref="InvalidDataException">It knows none of them.</exception>
    public string LastOf(HashSet<string> saves) =>
        Rows.AsEnumerable().LastOrDefault(row => saves.Contains(row.SaveDateServerTimeTicks))?.SaveDateServerTimeTicks
        ?? throw new InvalidDataException("The history belongs to another career.");

    /// <summary>
    /// Removes all that was stored after a save, if the user has put an older game file back. What happens again must not be there twice.
    /// </summary>
    /// <returns>False when nothing was removed, since older games did not note where the tables ended.</returns>
    public bool GoBackTo(string save)
    {
        if (Rows.First(row => row.SaveDateServerTimeTicks == save).LastIds is not { } ends)
            return false;
        foreach (string table in dbConnection.QueryScalars<string>("select name from sqlite_sequence"))
            // Injuries are written anew with every save.
            if (table != nameof(PlayerInjuryRec))
                dbConnection.Execute($"delete from {table} where rowid > ifnull(json_extract(?, '$.{table}'), 0)", ends);
        return true;
    }
}
