using SQLite;

namespace Zor.World;

/// <summary>The seats of the pieces of a ground by level.</summary>
public sealed class StadiumPieceCapacitiesTbl(SQLiteConnection connection) : DataServiceTbl<StadiumPieceCapacitiesRec>(connection)
{
    public void Add(short pieceId, StadiumCapacities capacities)
    {
        var row = new StadiumPieceCapacitiesRec();
        row.Add(pieceId, capacities);
        dbConnection.Insert(row);
    }
}
