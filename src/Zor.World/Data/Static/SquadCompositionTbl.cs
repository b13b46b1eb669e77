/*
 * Copies one tier's squad figures into a new record, which fills its own columns, and inserts it
 * through the table's connection.
 */
using SQLite;

namespace Zor.World;

/// <summary>The usual squads by transfer tier.</summary>
public sealed class SquadCompositionTbl(SQLiteConnection connection) : DataServiceTbl<SquadCompositionRec>(connection)
{
    public void Add(int tierId, SquadComposition squadComposition)
    {
        var row = new SquadCompositionRec();
        row.Add(tierId, squadComposition);
        dbConnection.Insert(row);
    }
}
