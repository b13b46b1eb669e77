using Avalonia;

namespace Zor.Desktop;

/// <summary>Places on the map of the world, in any size.</summary>
public static class WorldMap
{
    // The edges of the map in degrees, from Vancouver to New Zealand. Nobody plays football at the poles.
    private const double West = -132,
        East = 180,
        North = 74,
        South = -57;

    /// <summary>Meridians come together towards the poles. This width suits the latitudes where most clubs are.</summary>
    private const double Narrowing = .8;

    /// <summary>The pixels for a degree of latitude.</summary>
    public static double Scale(double width, double height) => Math.Min(width / ((East - West) * Narrowing), height / (North - South));

    public static Point At(double longitude, double latitude, double width, double height)
    {
        double scale = Scale(width, height);
        return new Point(
            width / 2 + (longitude - (West + East) / 2) * Narrowing * scale,
            height / 2 + ((North + South) / 2 - latitude) * scale
        );
    }
}
