using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The club's site at night, with all buildings that stand or are under construction.</summary>
[Screen(Constants.FACILITIES_OVERVIEW_SCREEN, IsOfOwnClub = true)]
public sealed class FacilitiesPage : SitePage
{
    private const double Edge = 12;

    private List<(SiteSection Section, SiteLabel Label)> labels = [];
    private Canvas map = new();

    protected override void OnOpened()
    {
        AnalyticsController.LogEvent("visitFacilities");
        Settings.SetInt(Constants.PREFS_ANALYTICS_VISITED_FACILITIES, 1);
    }

    protected override void LetGo() => (map, labels) = (new Canvas(), []);

    protected override Control Draw(bool compact)
    {
        var game = Game.GetInstance();
        short club = Game.GetCurrentUserClubID();
        (map, labels) = (new Canvas { FlowDirection = FlowDirection.LeftToRight }, []);
        Add(
            SiteSection.Stadium,
            new SiteLabel(
                StadiumData.GetName(Club.GetStadiumDataID(club)),
                Translation.GetText("count-seats", ("Count", Economy.OpenSeats(Game.clubData(club)!).ToString("n0", AppState.Culture))),
                null,
                game.g_StadiumUpgradeInProgress ? game.g_StadiumPieceConstructionFinish : null,
                compact
            ),
            Constants.STADIUM_SCREEN
        );
        AddFacility(SiteSection.Training, Facility.Training, Constants.TRAINING_UPGRADES_SCREEN);
        AddFacility(SiteSection.YouthAcademy, Facility.YouthAcademy, Constants.YOUTH_UPGRADES_SCREEN);
        AddFacility(SiteSection.Scouting, Facility.Scouting, Constants.SCOUT_UPGRADES_SCREEN);
        AddFacility(SiteSection.ClubZone, Facility.ClubZone, Constants.CLUBZONE_UPGRADE_SCREEN);
        map.SizeChanged += (_, e) =>
        {
            foreach (var (section, label) in labels)
                Put(section, label, e.NewSize);
        };
        return OverSite(SiteSection.Overview, 0, compact, map);

        void AddFacility(SiteSection section, Facility facility, int screen)
        {
            int level = Facilities.GetFacilityLevel(facility);
            var works = Facilities.GetUnlockInProgress(facility);
            Add(
                section,
                new SiteLabel(
                    Facilities.GetFacilityName(facility),
                    Translation.GetText("level-number", ("Level", level.ToString(AppState.Culture))),
                    level,
                    works?.UnlockDate,
                    compact
                ),
                screen
            );
        }

        void Add(SiteSection section, SiteLabel label, int screen)
        {
            Hub.Link(label, screen);
            label.Id(section.ToString());
            labels.Add((section, label));
            map.Children.Add(label);
        }
    }

    protected override void Enter(SiteSection section) => labels.Find(label => label.Section == section).Label.Press();

    /// <summary>Keeps each label beside its building while the view moves, without hiding the roofs.</summary>
    protected override void Follow(SiteScene site)
    {
        // The 3D picture also lies behind the bars, so positions are converted to those of this page.
        if (map.TransformToVisual(Stage.Current!.Scene) is not { } way || !way.TryInvert(out var back))
            return;
        var picture = Stage.Current.Scene.Bounds.Size;
        List<Rect> taken = [];
        foreach (var (section, label) in labels)
        {
            if (site.NameOf(section) is not var (seen, isAbove))
                continue;
            var at = new Point(seen.X * picture.Width, seen.Y * picture.Height).Transform(back);
            label.Measure(Size.Infinity);
            var place = new Rect(
                Within(at.X - label.DesiredSize.Width / 2, map.Bounds.Width - label.DesiredSize.Width),
                Within(at.Y - label.DesiredSize.Height * (isAbove ? 1 : .5), map.Bounds.Height - label.DesiredSize.Height),
                label.DesiredSize.Width,
                label.DesiredSize.Height
            );
            // When two buildings stand behind each other, their labels are stacked.
            foreach (var other in taken.Where(other => other.Inflate(Edge).Intersects(place)))
                place = place.WithY(place.Y < other.Y ? other.Y - Edge - place.Height : other.Bottom + Edge);
            taken.Add(place);
            Canvas.SetLeft(label, place.X);
            Canvas.SetTop(label, place.Y);
        }
    }

    private static double Within(double place, double room) => Math.Clamp(place, Edge, Math.Max(Edge, room - Edge));

    /// <summary>At the near corner of the plot, where the label hides nothing but the street.</summary>
    private static void Put(SiteSection section, SiteLabel label, Size map)
    {
        var (x, y, size) = SitePlan.PlotOf(section);
        var at = SiteMap.Place(map, x + size * .96, y + size * .96);
        label.Measure(Size.Infinity);
        Canvas.SetLeft(label, at.X - label.DesiredSize.Width / 2);
        Canvas.SetTop(label, Math.Min(at.Y - label.DesiredSize.Height / 2, map.Height - label.DesiredSize.Height - 12));
    }
}
