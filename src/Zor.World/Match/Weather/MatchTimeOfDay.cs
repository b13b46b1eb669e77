namespace Zor.World;

/// <summary>The light and the weather of a match, drawn for its month and country. They only change the picture, not the play.</summary>
/// <param name="sunIntensity">The brightness of the sun; 3.5 on a clear day.</param>
/// <param name="sunTemperature">The colour temperature of the sun in kelvin.</param>
/// <param name="sunTurn">How far the sun stands from its usual place, up and aside, in degrees.</param>
public sealed record MatchTimeOfDay(
    MatchWeather weather,
    bool nightMatch,
    bool useFloodLights,
    bool shadowsOn,
    float sunIntensity,
    float sunTemperature,
    (float Up, float Aside) sunTurn
)
{
    private const int LastDayHour = 19;
    private const float MostTurn = 25f;

    public static bool IsNightMatch(DateTime kickOff) => kickOff.Hour > LastDayHour;

    /// <summary>Draws the weather for a match at the ground of its home side.</summary>
    public static MatchTimeOfDay Of(MatchdayFixture match)
    {
        int id = match.SeFixture.home.clubDataID;
        int country = match.IsInternational ? id : Game.clubData((short)id)?.AssociationID ?? 0;
        return RandomiseTimeOfDay(
            match.time,
            MatchdayWeatherData.PatternOf(CountryData.GetCode(country), CountryData.GetLatitude(country)),
            new RNG(match.seed)
        );
    }

    /// <param name="chance">A generator other than that of the match, so that the weather does not change the result.</param>
    public static MatchTimeOfDay RandomiseTimeOfDay(DateTime kickOff, int[] pattern, RNG chance)
    {
        int band = pattern[kickOff.Month - 1];
        bool night = IsNightMatch(kickOff);
        var weather = WeatherChances.Draw(band, chance);
        var (shadows, intensity, temperature) = weather switch
        {
            MatchWeather.HEAVY_RAIN or MatchWeather.HEAVY_SNOW => (false, 1f, 6500f),
            MatchWeather.LIGHT_RAIN or MatchWeather.LIGHT_SNOW => (true, 1f, 6000f),
            MatchWeather.OVERCAST => (false, 1.5f, 6000f),
            _ => (true, 3.5f, 5500f),
        };
        shadows &= !night;
        var turn = ((2f * Next() - 1f) * MostTurn, (2f * Next() - 1f) * MostTurn);
        return new(weather, night, night || !shadows, shadows, intensity, temperature, turn);

        float Next() => (float)chance.GetRand(0.0, 1.0);
    }
}
