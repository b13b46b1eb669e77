namespace Zor.Desktop;

/// <summary>How large the interface is drawn in a window. Small windows rearrange their pages, and large ones enlarge them.</summary>
public static class StageScale
{
    public const double FullWidth = 1920,
        FullHeight = 1080,
        LeastWidth = 1280,
        LeastHeight = 720;

    /// <summary>The smallest size in which every page fits in its wide form.</summary>
    private const double WideWidth = 1800,
        WideHeight = 960;

    /// <param name="textSize">The player's choice: 1, 1.1 or 1.25.</param>
    public static double Of(double width, double height, double textSize = 1)
    {
        double scale = Math.Max(1, Math.Min(width / FullWidth, height / FullHeight)) * textSize;
        return Math.Min(scale, Math.Min(width / LeastWidth, height / LeastHeight));
    }

    /// <summary>Whether pages take their compact form in a window that is drawn at such a scale.</summary>
    public static bool IsCompact(double width, double height, double scale) => width / scale < WideWidth || height / scale < WideHeight;
}
