namespace Zor.World;

/// <summary>A match day of a club, ready to be shown.</summary>
public sealed class FixtureScheduleInfo
{
    public DateTime Date { get; set; }

    /// <summary>Missing while the match is only a placeholder.</summary>
    public Fixture? Fixture { get; set; }

    /// <summary>A value of <see cref="World.CompetitionType"/>.</summary>
    public int CompetitionType { get; set; }

    public string CompetitionName { get; set; } = "";

    public int CompetitionID { get; set; }

    /// <summary>"[H]", "[A]" or the word for a final.</summary>
    public string LocSymbol { get; set; } = "";

    public short OpponentID { get; set; }

    public string OpponentName { get; set; } = "";

    public short HomeScore { get; set; }

    public short AwayScore { get; set; }

    public short HomeTeamID { get; set; }

    public short AwayTeamID { get; set; }

    public bool Played { get; set; }

    public int CountryID { get; set; }

    public bool isPlaceholder { get; set; }
}
