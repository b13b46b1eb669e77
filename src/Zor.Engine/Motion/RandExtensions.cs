namespace ME;

/// <summary>Draws from the engine's own ranges.</summary>
public static class RandExtensions
{
    public static float minMax(this Rand rand, cRange range) => range.min + rand.Float() * (range.max - range.min);
}
