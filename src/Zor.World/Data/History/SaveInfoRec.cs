using SQLite;

namespace Zor.World;

/// <summary>One save of the career.</summary>
public sealed class SaveInfoRec
{
    [PrimaryKey]
    [AutoIncrement]
    public int SaveInfoId { get; set; }

    /// <summary>The game file of the same save holds this mark too.</summary>
    public string SaveDateServerTimeTicks { get; set; } = "";

    /// <summary>The last id that each table had given by then, as JSON. Null for most saves of older games.</summary>
    public string? LastIds { get; set; }
}
