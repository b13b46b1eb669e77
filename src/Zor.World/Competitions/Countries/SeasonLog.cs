namespace Zor.World;

/// <summary>What one season of an association decided.</summary>
public partial class SeasonLog
{
    public SeasonLog() { }

    /// <summary>A log with an empty entry for each league of the association.</summary>
    public SeasonLog(int associd, string seasonid)
    {
        SeasonID = seasonid;
        Leagues = Association.Leagues(associd).ConvertAll(_ => new PromotionLog());
    }

    public string SeasonID { get; set; } = "";

    /// <summary>One entry for each league, in division order.</summary>
    public List<PromotionLog> Leagues { get; set; } = [];

    public List<short> CupWinners { get; set; } = [];

    /// <summary>The losing finalist by cup.</summary>
    public OrderedDictionary<int, short> CupRunnersUp { get; set; } = [];

    public OrderedDictionary<int, int> MatchBan { get; set; } = [];
}
