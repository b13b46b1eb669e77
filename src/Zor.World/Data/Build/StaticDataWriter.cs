using SQLite;

namespace Zor.World;

/// <summary>Writes the static database.</summary>
public sealed class StaticDataWriter : IWorldFile
{
    /// <summary>A new table is one class and one entry here.</summary>
    private static readonly IStaticTable[] Tables =
    [
        new FormationTables(),
        new StadiumTables(),
        new TierTables(),
        new LeagueTransferTable(),
        new ArchetypeTable(),
        new HostTable(),
        new CalendarTables(),
        new EmptyTables(),
    ];

    public IEnumerable<BuiltFile> Write(WorldSource world, string folder)
    {
        const string Name = SQLiteDataService.StaticDatabaseFilename;
        int rows = 0;
        using (
            var database = new SQLiteConnection(
                Path.Combine(folder, Name),
                SQLiteOpenFlags.ReadWrite | SQLiteOpenFlags.Create,
                storeDateTimeAsTicks: false
            )
        )
            database.RunInTransaction(() => rows = Tables.Sum(table => table.Write(database, world)));
        return [new(Name, rows)];
    }

    /// <summary>Writes records whose ids count from 0, which a plain insert would renumber from 1.</summary>
    public static int WithIds<T>(SQLiteConnection database, IEnumerable<T> records)
    {
        database.CreateTable<T>();
        return records.Sum(record => database.InsertOrReplace(record));
    }

    public static int Numbered<T>(SQLiteConnection database, IEnumerable<T> records)
    {
        database.CreateTable<T>();
        return database.InsertAll(records, runInTransaction: false);
    }
}
