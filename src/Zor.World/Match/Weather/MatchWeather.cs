namespace Zor.World;

/// <summary>What falls on a match, and how much of the sun is left.</summary>
public enum MatchWeather
{
    SUNNY,
    OVERCAST,
    LIGHT_RAIN,
    HEAVY_RAIN,
    LIGHT_SNOW,
    HEAVY_SNOW,
}
