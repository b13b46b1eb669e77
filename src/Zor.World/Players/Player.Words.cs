namespace Zor.World;

public static partial class Player
{
    /// <summary>For a morale of 1 to 10.</summary>
    public static string MoraleValueToString(float moraleValue) => InWords(moraleValue / 10, 0.2f, 0.4f, 0.6f, 0.8f);

    /// <summary>For a team chemistry of 0 to 100.</summary>
    public static string TeamChemistryValueToString(float chemistryValue) => InWords(chemistryValue / 100, 0.6f, 0.7f, 0.8f, 0.9f);

    private static string InWords(float share, float veryPoor, float poor, float okay, float good) =>
        Translation.GetText(
            share <= veryPoor ? "verypoor"
            : share <= poor ? "poor"
            : share <= okay ? "okay"
            : share <= good ? "good"
            : "verygood"
        );
}
