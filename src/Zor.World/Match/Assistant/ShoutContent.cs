namespace Zor.World;

/// <summary>The subjects of the assistant's remarks. He does not return to a subject before something has changed.</summary>
public enum ShoutContent
{
    Fitness = 0,
    Card = 1,
    PassAccuracy = 2,
    ShotAccuracy = 3,
    Possession = 4,
    Rating = 5,
    Score = 6,
    PerformanceDifference = 7,
    Area = 8,
    ScoreHalfTime = 9,
    ScoreThreeQuarter = 10,
    TotalPossession = 11,
    AreaPossession = 12,
    AttackersDefenders = 13,
    RatingComparison = 14,
    FixtureInfo = 15,
    Injury = 16,
    AttackerAnalysis = 17,
    DefenderAnalysis = 18,
    MidfieldAnalysis = 19,
    FormationComparison = 20,
    FormationSuggestion = 21,
    PerformanceCheck = 22,
    NumberOfShots = 23,
    PreMatchFormationCheck = 24,
}
