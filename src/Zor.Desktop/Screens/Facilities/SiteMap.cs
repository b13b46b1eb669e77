using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The club's site behind a page. The eye travels there from wherever it was last.</summary>
public sealed class SiteMap : Panel
{
    private const double Journey = 1;

    /// <summary>Where the user has looked last; a new page goes on from there.</summary>
    private static SiteSection lastSeen;

    private readonly SiteSection focus;
    private readonly double covered;
    private readonly Picture from, near;

    /// <param name="covered">How much of the width panels cover at the right.</param>
    public SiteMap(SiteSection focus, double covered)
    {
        (this.focus, this.covered) = (focus, covered);
        ClipToBounds = true;
        from = new Picture { RenderTransformOrigin = RelativePoint.TopLeft, IsVisible = false };
        near = new Picture();
        Children.AddRange([near, from]);
    }

    /// <summary>Where a point of the ground is seen in a map of a size.</summary>
    public static Point Place(Size map, double x, double y, double z = 0)
    {
        var (left, top) = SiteView.Of(SiteSection.Overview, map.Width, map.Height, 0).At(x, y, z);
        return new Point(left, top);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var site = Site();
        near.Recipe = site with { Focus = focus, Free = Math.Round(covered / finalSize.Width, 3) };
        if (lastSeen != focus && !Motion.Less && finalSize.Width > 0)
            Travel(site, finalSize);
        lastSeen = focus;
        return base.ArrangeOverride(finalSize);
    }

    private static SiteRecipe Site()
    {
        short club = Game.GetCurrentUserClubID();
        return new SiteRecipe(
            Looks.Club(club),
            StadiumLevels.Of(Club.GetStadiumSize(club)),
            (Level(Facility.Training), Level(Facility.YouthAcademy), Level(Facility.Scouting), Level(Facility.ClubZone)),
            (Grows(Facility.Training), Grows(Facility.YouthAcademy), Grows(Facility.Scouting), Grows(Facility.ClubZone)));

        static int Level(Facility facility) => Facilities.GetFacilityLevel(facility);

        static bool Grows(Facility facility) => Facilities.IsFacilityInProgress(facility);
    }

    /// <summary>Moves the view from above, and shows the sharp one when it has arrived.</summary>
    private void Travel(SiteRecipe site, Size size)
    {
        var above = SiteView.Of(SiteSection.Overview, size.Width, size.Height, 0);
        var start = ViewOf(lastSeen, size);
        var end = ViewOf(focus, size);
        from.Recipe = site;
        from.IsVisible = true;
        var move = new MatrixTransform();
        from.RenderTransform = move;
        Set(0);
        Routines.Current.Animate(Journey, Easing.In, Set, this, () => from.IsVisible = false);

        void Set(double part)
        {
            double scale = start.Scale * Math.Pow(end.Scale / start.Scale, part) / above.Scale;
            double left = start.Left + (end.Left - start.Left) * Share(), top = start.Top + (end.Top - start.Top) * Share();
            move.Matrix = new Matrix(scale, 0, 0, scale, left - above.Left * scale, top - above.Top * scale);
            from.Opacity = Math.Clamp((1 - part) * 8, 0, 1);

            // The ground must not slide away under the eye while it comes nearer.
            double Share() => start.Scale == end.Scale ? part : (scale * above.Scale - start.Scale) / (end.Scale - start.Scale);
        }
    }

    private SiteView ViewOf(SiteSection section, Size size) => SiteView.Of(section, size.Width, size.Height, section == SiteSection.Overview ? 0 : Math.Max(covered, 0) / size.Width);
}
