using SQLite;

namespace Zor.World;

/// <summary>A summary of the clubs for people who look into the database.</summary>
public sealed class ClubDataTbl(SQLiteConnection connection) : DataServiceTbl<ClubDataRec>(connection)
{
    public void Add(short id, Club club)
    {
        var row = new ClubDataRec();
        row.Add(id, club);
        dbConnection.Insert(row);
    }
}
