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

    /// <summary>The last day on which a team may play in the round; null if its day is known.</summary>
    public DateTime? LastPossibleDay { get; set; }

    public string DayInWords =>
        LastPossibleDay is { } last ? TimeDateHelpers.FormatDays(Dates[0], last) : TimeDateHelpers.FormatDayAndMonth(Dates[0]);

    /// <summary>The place of the first date among all dates of the cup.</summary>
    public int TurnIndex { get; set; }
}
