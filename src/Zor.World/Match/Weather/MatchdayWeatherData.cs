namespace Zor.World;

/// <summary>The climate at the ground of a match.</summary>
public static class MatchdayWeatherData
{
    /// <summary>
    /// The monthly warmth by a country's three-letter code. Serbia has its former code here, and Ireland is left out, so that its latitude
    /// decides.
    /// </summary>
    public static IReadOnlyDictionary<string, int[]> WEATHER_PER_COUNTRY { get; } =
        WeatherStaticData
            .WEATHER_PER_COUNTRY.Where(row => row.Key != "IRL")
            .ToDictionary(row => row.Key == "SRB" ? "SCG" : row.Key, row => row.Value.pattern);

    /// <summary>The monthly warmth of a country. Without an entry, its latitude in degrees decides.</summary>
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
