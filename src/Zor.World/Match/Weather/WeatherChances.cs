namespace Zor.World;

/// <summary>The chances of rain, snow and clouds in a month, by its warmth from 0 for the coldest to 5.</summary>
static class WeatherChances
{
    private static readonly float[] snowChances = [.8f, .4f, .2f, 0f, 0f, 0f];
    private static readonly float[] rainChances = [.2f, .3f, .3f, .2f, .1f, 0f];
    private static readonly float[] overcastChances = [0f, .3f, .3f, .2f, .2f, 0f];
    private static readonly float[] heavySnowChances = [.5f, .5f, .4f, 0f, 0f, 0f];
    private static readonly float[] heavyRainChances = [1f, .5f, .4f, .2f, 0f, 0f];

    public static MatchWeather Draw(int band, RNG chance)
    {
        double drawn = chance.GetRand(0.0, 1.0);
        if (drawn <= rainChances[band])
            return chance.GetRand(0.0, 1.0) <= heavyRainChances[band] ? MatchWeather.HEAVY_RAIN : MatchWeather.LIGHT_RAIN;
        if (drawn <= rainChances[band] + snowChances[band])
            return chance.GetRand(0.0, 1.0) <= heavySnowChances[band] ? MatchWeather.HEAVY_SNOW : MatchWeather.LIGHT_SNOW;
        return drawn <= rainChances[band] + snowChances[band] + overcastChances[band] ? MatchWeather.OVERCAST : MatchWeather.SUNNY;
    }
}
