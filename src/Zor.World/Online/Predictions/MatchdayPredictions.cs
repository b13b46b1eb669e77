namespace Zor.World;

/// <summary>The user's predictions for one match day of a career.</summary>
public sealed class MatchdayPredictions
{
    /// <summary>The match day's date as one number: year, month and day.</summary>
    public int Matchday { get; set; }

    /// <summary>The id of the career's save.</summary>
    public string SaveUid { get; set; } = "";

    /// <summary>The predicted results, by match.</summary>
    public OrderedDictionary<string, MatchResultType> Matches { get; set; } = [];

    public bool Claimed { get; set; }
}
