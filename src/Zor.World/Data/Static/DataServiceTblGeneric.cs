using SQLite;

namespace Zor.World;

/// <summary>A table whose rows are read as, and written from, one class of records.</summary>
public abstract class DataServiceTbl<TRec>(SQLiteConnection connection) : DataServiceTbl(connection)
    where TRec : new()
{
    protected TableQuery<TRec> Rows => dbConnection.Table<TRec>();

    /// <summary>All rows in stored order; each enumeration reads the table again.</summary>
    public IEnumerable<TRec> GetItems() => Rows;

    /// <summary>Makes the table where it is missing; needs a connection that may write.</summary>
    public void CreateTable() => dbConnection.CreateTable<TRec>();

    /// <summary>Empties the table, faster than row by row.</summary>
    public void RecreateTable()
    {
        dbConnection.DropTable<TRec>();
        CreateTable();
    }
}
