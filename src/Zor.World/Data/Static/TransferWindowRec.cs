using SQLite;

namespace Zor.World;

/// <summary>The days of each year on which an association lets its clubs trade.</summary>
public sealed class TransferWindowRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public int AssociationId { get; set; }

    public string Name { get; set; } = "";

    public int StartDay { get; set; }

    public int StartMonth { get; set; }

    public int EndDay { get; set; }

    /// <summary>Before the first month when the window runs over the new year.</summary>
    public int EndMonth { get; set; }

    public int IsPreSeason { get; set; }
}
