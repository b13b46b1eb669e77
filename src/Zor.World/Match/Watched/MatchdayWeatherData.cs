namespace Zor.World;

/// <summary>The climate of countries: for each month from January on a band from 0, where snow is likely, to 5, where it is always hot and dry.</summary>
public static class MatchdayWeatherData
{
    // csharpier-ignore
    private static readonly (string Codes, int[] Pattern)[] perCountry =
    [
        ("ENG SCO", [2, 2, 3, 3, 3, 3, 4, 4, 3, 3, 2, 2]),
        ("FRA USA", [2, 2, 3, 3, 4, 4, 4, 4, 3, 3, 3, 2]),
        ("ESP ITA", [2, 3, 3, 3, 4, 4, 5, 5, 4, 3, 3, 3]),
        ("GER POL CZE", [0, 1, 2, 3, 3, 4, 4, 4, 3, 3, 2, 1]),
        ("NED BEL", [1, 1, 2, 3, 3, 4, 4, 4, 4, 3, 2, 2]),
        ("POR", [3, 3, 4, 4, 5, 5, 5, 5, 5, 4, 3, 3]),
        ("RUS", [0, 0, 0, 2, 3, 4, 4, 4, 3, 2, 0, 0]),
        ("TUR", [2, 2, 3, 3, 4, 5, 5, 5, 4, 4, 3, 3]),
        ("GRE", [3, 3, 3, 4, 5, 5, 5, 5, 5, 4, 3, 3]),
        ("SUI CHN", [0, 0, 2, 3, 4, 5, 5, 5, 4, 3, 2, 0]),
        ("AUT", [0, 1, 2, 3, 4, 4, 5, 4, 4, 3, 2, 1]),
        ("UKR", [0, 0, 0, 2, 4, 4, 4, 4, 3, 2, 1, 0]),
        ("ROM", [0, 0, 2, 3, 4, 4, 5, 5, 4, 3, 2, 1]),
        ("CRO SCG", [0, 1, 2, 3, 4, 4, 5, 5, 4, 3, 2, 1]),
        ("DEN", [0, 0, 1, 2, 3, 3, 4, 4, 3, 3, 2, 1]),
        ("SWE NOR", [0, 0, 1, 2, 3, 3, 4, 4, 3, 2, 1, 0]),
        ("MEX", [3, 4, 4, 4, 4, 4, 4, 4, 4, 4, 4, 3]),
        ("BRA COL", [5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5]),
        ("ARG", [5, 5, 5, 4, 4, 3, 3, 3, 3, 4, 5, 5]),
        ("CHI", [4, 4, 3, 3, 3, 3, 3, 3, 3, 3, 3, 4]),
        ("URU", [5, 5, 5, 4, 3, 3, 3, 3, 3, 4, 5, 5]),
        ("JPN", [2, 2, 3, 3, 4, 5, 5, 5, 5, 4, 3, 3]),
        ("KOR", [0, 0, 2, 3, 4, 5, 5, 5, 5, 3, 2, 0]),
        ("AUS", [5, 5, 5, 5, 4, 4, 4, 4, 5, 5, 5, 5]),
        ("EGY KSA", [4, 4, 4, 5, 5, 5, 5, 5, 5, 5, 4, 4]),
    ];

    public static readonly int[] DEFAULT_COLD_N = [1, 2, 2, 3, 3, 4, 4, 3, 3, 3, 2, 1];
    public static readonly int[] DEFAULT_MEDIUM_N = [3, 3, 3, 4, 4, 5, 4, 4, 4, 3, 2, 2];
    public static readonly int[] DEFAULT_HOT_N = [4, 4, 5, 5, 5, 5, 5, 5, 5, 4, 4, 3];
    public static readonly int[] DEFAULT_COLD_S = [4, 3, 3, 3, 2, 1, 1, 2, 2, 3, 3, 4];
    public static readonly int[] DEFAULT_MEDIUM_S = [4, 4, 4, 3, 2, 2, 3, 3, 3, 4, 4, 5];
    public static readonly int[] DEFAULT_HOT_S = [5, 5, 5, 4, 4, 3, 4, 4, 5, 5, 5, 5];

    /// <summary>By a country's three-letter code.</summary>
    public static IReadOnlyDictionary<string, int[]> WEATHER_PER_COUNTRY { get; } =
        perCountry
            .SelectMany(row => row.Codes.Split(' ').Select(code => (code, row.Pattern)))
            .ToDictionary(entry => entry.code, entry => entry.Pattern);

    /// <summary>The pattern of a country; by its latitude in degrees when it has none of its own.</summary>
    public static int[] PatternOf(string code, float latitude) =>
        WEATHER_PER_COUNTRY.TryGetValue(code, out int[]? own)
            ? own
            : latitude switch
            {
                > 55f => DEFAULT_COLD_N,
                > 30f => DEFAULT_MEDIUM_N,
                >= 0f => DEFAULT_HOT_N,
                < -55f => DEFAULT_COLD_S,
                < -30f => DEFAULT_MEDIUM_S,
                _ => DEFAULT_HOT_S,
            };
}
