using SQLite;

namespace Zor.World;

/// <summary>Players under 21 in the usual squads by transfer tier.</summary>
public sealed class SquadU21CompositionTbl(SQLiteConnection connection) : DataServiceTbl<SquadU21CompositionRec>(connection)
{
    public void Add(int tierId, SquadU21Composition squadComposition)
    {
        var row = new SquadU21CompositionRec();
        row.Add(tierId, squadComposition);
        dbConnection.Insert(row);
    }
}
