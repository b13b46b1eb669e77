namespace Zor.World;

/// <summary>What the user has foretold for one match day of a career.</summary>
public sealed class MatchdayPredictions
{
    /// <summary>Its day, as year, month and day in one number.</summary>
    public int Matchday { get; set; }

    /// <summary>The save of the career.</summary>
    public string SaveUid { get; set; } = "";

    /// <summary>The results by their matches.</summary>
    public OrderedDictionary<string, MatchResultType> Matches { get; set; } = [];

    public bool Claimed { get; set; }
}
