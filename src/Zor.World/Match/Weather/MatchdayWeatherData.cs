namespace Zor.World;

/// <summary>The climate at the ground of a match.</summary>
public static class MatchdayWeatherData
{
    /// <summary>By a country's three-letter code. Serbia's is its old one here, and Ireland goes by its latitude.</summary>
    public static IReadOnlyDictionary<string, int[]> WEATHER_PER_COUNTRY { get; } =
        WeatherStaticData
            .WEATHER_PER_COUNTRY.Where(row => row.Key != "IRL")
            .ToDictionary(row => row.Key == "SRB" ? "SCG" : row.Key, row => row.Value.pattern);

    /// <summary>The pattern of a country; by its latitude in degrees when it has none of its own.</summary>
    public static int[] PatternOf(string code, float latitude) =>
        WEATHER_PER_COUNTRY.TryGetValue(code, out int[]? own)
            ? own
            : latitude switch
            {
                > 55f => WeatherStaticData.DEFAULT_COLD_N,
                > 30f => WeatherStaticData.DEFAULT_MEDIUM_N,
                >= 0f => WeatherStaticData.DEFAULT_HOT_N,
                < -55f => WeatherStaticData.DEFAULT_COLD_S,
                < -30f => WeatherStaticData.DEFAULT_MEDIUM_S,
                _ => WeatherStaticData.DEFAULT_HOT_S,
            };
}
