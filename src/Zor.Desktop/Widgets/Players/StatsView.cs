namespace Zor.Desktop;

/// <summary>A player's statistics in a competition, as lists of the best players show them.</summary>
public sealed record StatsView(
    PlayerView Player,
    int Appearances,
    int MinutesPlayed,
    int Goals = 0,
    int Assists = 0,
    int Yellows = 0,
    int Reds = 0,
    int ManOfTheMatch = 0,
    float Average = 0
);
