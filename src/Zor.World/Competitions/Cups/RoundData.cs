namespace Zor.World;

/// <summary>A dated round of a competition.</summary>
public sealed class RoundData
{
    public byte CompetitionType { get; set; }

    public int CompetitionID { get; set; }

    /// <summary>A text key, or the number of the round.</summary>
    public string? RoundName { get; set; }

    public string Title => string.IsNullOrEmpty(RoundName) ? "" : CupScheduleTbl.GetTranslatedRoundName(RoundName);

    public List<DateTime> Dates { get; set; } = [];

    /// <summary>The place of the first date among all dates of the cup.</summary>
    public int TurnIndex { get; set; }
}
