using SQLite;

namespace Zor.World;

/// <summary>The pattern of a kit.</summary>
public sealed class ClubKitStyleRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public short styleId { get; set; }

    public short kitId { get; set; }
}
