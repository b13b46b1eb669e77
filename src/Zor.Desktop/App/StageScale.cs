namespace Zor.Desktop;

/// <summary>How large the interface is drawn in a window. Pages re-flow in small windows; only large ones enlarge them.</summary>
public static class StageScale
{
    public const double FullWidth = 1920,
        FullHeight = 1080,
        LeastWidth = 1280,
        LeastHeight = 720,
        CompactBelow = 1600;

    /// <param name="textSize">The player's choice: 1, 1.1 or 1.25.</param>
    public static double Of(double width, double height, double textSize = 1)
    {
        double scale = Math.Max(1, Math.Min(width / FullWidth, height / FullHeight)) * textSize;
        return Math.Min(scale, Math.Min(width / LeastWidth, height / LeastHeight));
    }
}
