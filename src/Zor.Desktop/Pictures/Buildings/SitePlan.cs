namespace Zor.Desktop;

/// <summary>
/// Where everything stands on the club's site, in the units of the building models: the stadium in the middle, the other buildings around
/// it.
/// </summary>
static class SitePlan
{
    /// <summary>The area that shows the whole site with some space around it, in pixels of the building models.</summary>
    public const double ViewWidth = 606,
        ViewHeight = 352,
        ViewLeft = -ViewWidth / 2,
        ViewTop = -104;

    /// <summary>
    /// The size of a block and the width of a street. There are streets on all sides of the stadium's block, and the town continues that
    /// grid in all directions.
    /// </summary>
    public const double BlockSize = 20.8,
        StreetWidth = 1.7;

    private const double StadiumSize = 18,
        BuildingSize = 12;

    private static readonly Dictionary<SiteSection, (double X, double Y, double Size)> Plots = new()
    {
        [SiteSection.Stadium] = (.2, .2, StadiumSize),
        [SiteSection.YouthAcademy] = (-14.6, 4.6, BuildingSize),
        [SiteSection.Scouting] = (4.6, -14.6, BuildingSize),
        [SiteSection.Training] = (.4, 21, BuildingSize),
        [SiteSection.ClubZone] = (21, .4, BuildingSize),
    };

    public static IEnumerable<SiteSection> Sections => Plots.Keys;

    /// <summary>The far corner of a section's plot, and how long its sides are.</summary>
    public static (double X, double Y, double Size) PlotOf(SiteSection section) => Plots[section];

    /// <summary>Turns a point of the ground into pixels of the building models.</summary>
    public static (double X, double Y) At(double x, double y, double z = 0) => ((x - y) * 8.66, (x + y) * 5 - z * 10);

    /// <summary>The middle of the view of a section.</summary>
    public static (double X, double Y) FocusOf(SiteSection section)
    {
        if (section == SiteSection.Overview)
            return (0, ViewTop + ViewHeight / 2);
        var (x, y, size) = Plots[section];
        return At(x + size / 2, y + size / 2, size / 10);
    }

    /// <summary>How much larger a section is shown than in the view of the whole site.</summary>
    public static double ZoomOf(SiteSection section) =>
        section switch
        {
            SiteSection.Overview => 1,
            SiteSection.Stadium => 1.35,
            _ => 1.9,
        };
}
