namespace Zor.World;

/// <summary>The kinds of weather, from which the rain or snow and the strength of the sun follow.</summary>
public enum MatchWeather
{
    SUNNY,
    OVERCAST,
    LIGHT_RAIN,
    HEAVY_RAIN,
    LIGHT_SNOW,
    HEAVY_SNOW,
}
