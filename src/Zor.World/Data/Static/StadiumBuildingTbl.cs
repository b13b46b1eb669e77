/*
 * Inserts one row for each ground it is given, after a new record has spread the building over its
 * columns.
 */
using SQLite;

namespace Zor.World;

/// <summary>The grounds that the clubs start with.</summary>
public sealed class StadiumBuildingTbl(SQLiteConnection connection) : DataServiceTbl<StadiumBuildingRec>(connection)
{
    public void Add(short id, StadiumStaticData.StadiumBuilding building)
    {
        var row = new StadiumBuildingRec();
        row.Add(id, building);
        dbConnection.Insert(row);
    }
}
