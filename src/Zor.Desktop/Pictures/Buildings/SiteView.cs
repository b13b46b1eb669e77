namespace Zor.Desktop;

/// <summary>Where the site lies in a picture.</summary>
/// <param name="Scale">How many pixels of the picture one pixel of the building models becomes.</param>
public readonly record struct SiteView(double Left, double Top, double Scale)
{
    /// <param name="free">The share of the width, at the right, that is covered by panels.</param>
    public static SiteView Of(SiteSection focus, double width, double height, double free)
    {
        double open = width * (1 - free);
        double scale = Math.Min(open / SitePlan.ViewWidth, height / SitePlan.ViewHeight) * SitePlan.ZoomOf(focus);
        var (x, y) = SitePlan.FocusOf(focus);
        return new(open / 2 - x * scale, height / 2 - y * scale, scale);
    }

    /// <summary>Where a point of the ground is in the picture.</summary>
    public (double X, double Y) At(double x, double y, double z = 0)
    {
        var (left, top) = SitePlan.At(x, y, z);
        return (Left + left * Scale, Top + top * Scale);
    }
}
