using SQLite;

namespace Zor.World;

/// <summary>The months that are over, of all clubs that the user has led.</summary>
public sealed class ClubMonthTbl(SQLiteConnection connection) : DataServiceTbl<ClubMonthRec>(connection)
{
    public void Add(ClubMonthRec month) => dbConnection.Insert(month);

    /// <summary>The months of a club from a day on, oldest first.</summary>
    public List<ClubMonthRec> Since(short clubId, DateTime first) => [.. Rows.Where(row => row.ClubId == clubId && row.Date >= first)];
}
