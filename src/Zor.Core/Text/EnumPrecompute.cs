namespace Zor.Core;

/// <summary>
/// Names of enumeration members, so that code that runs at every frame never makes them. They serve as object paths and
/// message keys, which is why their spelling stays. The rooms that own the enumerations add the look-ups.
/// </summary>
public static class EnumPrecompute
{
    public const string TeamID_UNDEFINED = "UNDEFINED";

    public static readonly string[] TeamID_DATA = ["HOME", "AWAY", "BOTH"];

    /// <summary>The ninth member has no name here: pictures of international cups have no file to name.</summary>
    public static readonly string[] ImageType_DATA =
    [
        "Player",
        "Club",
        "Cup",
        "League",
        "ContiComp",
        "Generic",
        "CreatedClub",
        "International",
    ];

    public static readonly string[] goalDir_DATA = ["E", "W"];

    public static readonly string[] cornerDir_DATA = ["NE", "SE", "SW", "NW"];

    // csharpier-ignore
    public static readonly string[] ShoutContent_DATA =
    [
        "Fitness", "Card", "PassAccuracy", "ShotAccuracy", "Possession", "Rating", "Score", "PerformanceDifference", "Area",
        "ScoreHalfTime", "ScoreThreeQuarter", "TotalPossession", "AreaPossession", "AttackersDefenders", "RatingComparison",
        "FixtureInfo", "Injury", "AttackerAnalysis", "DefenderAnalysis", "MidfieldAnalysis", "FormationComparison",
        "FormationSuggestion", "PerformanceCheck", "NumberOfShots", "PreMatchFormationCheck",
    ];

    public static readonly string[] ActionType_DATA = ["None", "Warning", "SwapPlayerFautige", "SwapPlayerCard", "SwapPlayerUpcomingMatch"];

    public static readonly string[] playerAction_DATA = ["NONE", "DIVING"];
}
