using SQLite;

namespace Zor.World;

/// <summary>Fills one or more tables of the static database.</summary>
public interface IStaticTable
{
    /// <summary>How many rows were written.</summary>
    int Write(SQLiteConnection database, WorldSource world);
}
