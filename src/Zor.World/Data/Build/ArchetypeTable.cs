using SQLite;

namespace Zor.World;

/// <summary>The clubs that are of a special kind.</summary>
public sealed class ArchetypeTable : IStaticTable
{
    private const int Nothing = 8;

    public int Write(SQLiteConnection database, WorldSource world) =>
        StaticDataWriter.Numbered(
            database,
            world
                .Clubs.Where(c => c.Archetype != Nothing)
                .OrderBy(c => c.DataId)
                .Select(c => new ClubArchetypeRec
                {
                    ClubDataId = c.DataId,
                    ArchetypeId = c.Archetype,
                    ClubName = c.Name,
                })
        );
}
