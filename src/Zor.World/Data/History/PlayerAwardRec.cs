using SQLite;

namespace Zor.World;

/// <summary>An award that a player has won.</summary>
public sealed class PlayerAwardRec
{
    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    /// <summary>A value of <see cref="World.AwardType"/>.</summary>
    public int AwardType { get; set; }

    [Indexed]
    public string SeasonId { get; set; } = "";

    public int Month { get; set; }

    /// <summary>A value of <see cref="World.CompetitionType"/>; 0 for an award of a club or of the world.</summary>
    public int CompetitionType { get; set; }

    public int CompetitionId { get; set; }

    [Indexed]
    public int PlayerId { get; set; }

    public short ClubId { get; set; }

    public float AverageRating { get; set; }

    public short Goals { get; set; }

    public short CleanSheets { get; set; }
}
