namespace Zor.World;

public static partial class Player
{
    private static readonly TextKey[] morale = ["verypoor", "poor", "okay", "good", "verygood"],
        chemistry = ["chemistry-verypoor", "chemistry-poor", "chemistry-okay", "chemistry-good", "chemistry-verygood"];

    /// <summary>For a morale of 1 to 10.</summary>
    public static string MoraleValueToString(float moraleValue) => InWords(morale, moraleValue / 10, 0.2f, 0.4f, 0.6f, 0.8f);

    /// <summary>For a team chemistry of 0 to 100.</summary>
    public static string TeamChemistryValueToString(float chemistryValue) =>
        InWords(chemistry, chemistryValue / 100, 0.6f, 0.7f, 0.8f, 0.9f);

    private static string InWords(TextKey[] words, float share, params ReadOnlySpan<float> bounds)
    {
        int word = 0;
        while (word < bounds.Length && share > bounds[word])
            word++;
        return Translation.GetText(words[word]);
    }
}
