namespace Zor.World;

/// <summary>A dated round of a competition.</summary>
public sealed class RoundData
{
    public byte CompetitionType { get; set; }

    public int CompetitionID { get; set; }

    public string? RoundName { get; set; }

    public List<DateTime> Dates { get; set; } = [];

    /// <summary>The place of the first date among all dates of the cup.</summary>
    public int TurnIndex { get; set; }
}
