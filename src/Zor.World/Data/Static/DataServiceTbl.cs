using SQLite;

namespace Zor.World;

/// <summary>What all tables of the game's databases share.</summary>
public abstract class DataServiceTbl(SQLiteConnection connection)
{
    /// <summary>Borrowed: the service that owns the table opens and closes it.</summary>
    public SQLiteConnection dbConnection { get; set; } = connection;

    /// <summary>A row of the schema table.</summary>
    public sealed class SQLiteMaster
    {
        public string type { get; set; } = "";

        public string name { get; set; } = "";

        public string tbl_name { get; set; } = "";

        public int rootpage { get; set; }

        public string? sql { get; set; }
    }
}
