namespace Zor.World;

/// <summary>What a player of the user's club did in one match.</summary>
public sealed class PlayerPerformanceItem
{
    public int MinutesPlayed { get; set; }

    public int GoalsScored { get; set; }

    public int Performance { get; set; }

    public DateTime Date { get; set; }

    /// <summary>A value of <see cref="World.CompetitionType"/>.</summary>
    public int CompetitionType { get; set; }
}
