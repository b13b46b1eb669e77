using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// The club's site drawn flat behind a page, for computers without 3D. Between two such pages the view travels over the site.
/// </summary>
public sealed class SiteMap : Panel
{
    private const double Journey = 1;

    /// <summary>
    /// How much larger than the page the overview picture is, so that its edge stays out of sight while the view travels.
    /// </summary>
    private const double Reach = 1.7;

    private readonly SiteSection focus;
    private readonly (SiteSection Focus, double Covered)? from;
    private readonly double covered;
    private readonly SiteRecipe site = Site();
    private readonly Picture above = new Picture { RenderTransformOrigin = RelativePoint.TopLeft },
        near = new(),
        night = new();
    private bool hasTravelled;

    /// <param name="from">What the last page showed, if it was one of the site.</param>
    /// <param name="covered">The width that panels cover at the right.</param>
    public SiteMap(SiteSection focus, (SiteSection Focus, double Covered)? from, double covered)
    {
        (this.focus, this.from, this.covered) = (focus, from, covered);
        ClipToBounds = true;
        if (focus != SiteSection.Overview)
            Children.Add(near);
        if (focus == SiteSection.Overview || IsJourney)
            Children.Add(above);
        Children.Add(night);
    }

    private bool IsJourney => from is { } start && start.Focus != focus && !Motion.Less;

    /// <summary>The position of a point of the site in a map of the given size.</summary>
    public static Point Place(Size map, double x, double y)
    {
        var (left, top) = SiteView.Of(SiteSection.Overview, map.Width, map.Height, 0).At(x, y);
        return new Point(left, top);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double free = Math.Round(covered / finalSize.Width, 3);
        var page = new Rect(finalSize);
        Put(near, site with { Focus = focus, Free = free }, page);
        Put(
            above,
            site with
            {
                Reach = Reach,
            },
            new Rect(finalSize * Reach).Translate(new Vector(finalSize.Width, finalSize.Height) * ((1 - Reach) / 2))
        );
        Put(night, new SiteNightRecipe(free), page);
        if (IsJourney && !hasTravelled)
            Travel(finalSize);
        hasTravelled = true;
        return finalSize;
    }

    private void Put(Picture picture, PictureRecipe recipe, Rect place)
    {
        if (!Children.Contains(picture))
            return;
        picture.Recipe = recipe;
        picture.Arrange(place);
    }

    /// <summary>What the club has built and is building.</summary>
    internal static SiteRecipe Site()
    {
        short club = Game.GetCurrentUserClubID();
        return new SiteRecipe(
            Looks.Club(club),
            GroundLook.Of(club).Code,
            (Level(Facility.Training), Level(Facility.YouthAcademy), Level(Facility.Scouting), Level(Facility.ClubZone)),
            (
                Game.GetInstance().g_StadiumUpgradeInProgress,
                Grows(Facility.Training),
                Grows(Facility.YouthAcademy),
                Grows(Facility.Scouting),
                Grows(Facility.ClubZone)
            )
        );

        static int Level(Facility facility) => Facilities.GetFacilityLevel(facility);

        static bool Grows(Facility facility) => Facilities.IsFacilityInProgress(facility);
    }

    /// <summary>Moves and scales the overview picture. At a building the sharper picture of it takes over.</summary>
    private void Travel(Size size)
    {
        SiteView plain = ViewOf(SiteSection.Overview, 0),
            start = ViewOf(from!.Value.Focus, from.Value.Covered),
            end = ViewOf(focus, covered);
        var move = new MatrixTransform();
        above.RenderTransform = move;
        Set(0);
        Routines.Current.Animate(Journey, Easing.In, Set, this);

        void Set(double part)
        {
            double scale = start.Scale * Math.Pow(end.Scale / start.Scale, part);
            // Moving in step with the scale keeps the ground from sliding sideways while the view comes nearer.
            double way = start.Scale == end.Scale ? part : (scale - start.Scale) / (end.Scale - start.Scale),
                grown = scale / plain.Scale;
            double left = start.Left + (end.Left - start.Left) * way,
                top = start.Top + (end.Top - start.Top) * way;
            double edgeX = size.Width * (1 - Reach) / 2,
                edgeY = size.Height * (1 - Reach) / 2;
            move.Matrix = new Matrix(
                grown,
                0,
                0,
                grown,
                left - edgeX - (plain.Left - edgeX) * grown,
                top - edgeY - (plain.Top - edgeY) * grown
            );
            if (focus != SiteSection.Overview)
                above.Opacity = Math.Clamp((1 - part) * 8, 0, 1);
        }

        SiteView ViewOf(SiteSection section, double hidden) => SiteView.Of(section, size.Width, size.Height, hidden / size.Width);
    }
}
