namespace Zor.World;

/// <summary>The warmth of a country's twelve months.</summary>
public sealed class WeatherPattern(int[] pattern)
{
    public readonly int[] pattern = pattern;
}
