using SQLite;

namespace Zor.World;

/// <summary>Makes the tables that the game opens but whose rows come from elsewhere.</summary>
public sealed class EmptyTables : IStaticTable
{
    public int Write(SQLiteConnection database, WorldSource world)
    {
        database.CreateTable<ClubDataRec>();
        database.CreateTable<ContinentalCompEntrantDataRec>();
        database.CreateTable<SuperCupEntrantDataRec>();
        return 0;
    }
}
