using SQLite;

namespace Zor.World;

/// <summary>A round of a domestic cup.</summary>
public sealed class CupScheduleRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public short cupdataid { get; set; }

    public int numteams { get; set; }

    /// <summary>The date in a model season.</summary>
    public string? weeknum { get; set; }

    /// <summary>The date of the second leg.</summary>
    public string? weeknum2 { get; set; }

    public int legs { get; set; }

    public int roundnumber { get; set; }

    /// <summary>Clubs that sit the round out.</summary>
    public int byenumteams { get; set; }

    public int midweek { get; set; }

    /// <summary>A text key, or the number of the round.</summary>
    public string? roundname { get; set; }

    /// <summary>Clubs that enter in this round.</summary>
    public int newTeams { get; set; }

    public bool extratime { get; set; }

    /// <summary>Whether the new clubs come through a continental competition.</summary>
    public bool continental { get; set; }

    public string? location { get; set; }
}
