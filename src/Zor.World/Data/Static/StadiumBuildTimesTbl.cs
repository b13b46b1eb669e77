using SQLite;

namespace Zor.World;

/// <summary>How long the pieces of a ground take to build by level.</summary>
public sealed class StadiumBuildTimesTbl(SQLiteConnection connection) : DataServiceTbl<StadiumBuildTimesRec>(connection)
{
    public void Add(short id, StadiumBuildTimes times)
    {
        var row = new StadiumBuildTimesRec();
        row.Add(id, times);
        dbConnection.Insert(row);
    }
}
