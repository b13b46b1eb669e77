using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The club's buildings side by side: the stadium, a little wider, and the four facilities with their levels.</summary>
public sealed class FacilitiesPanel : Grid
{
    private readonly UI hub;
    private readonly bool compact;
    private readonly ClubLook look;

    public FacilitiesPanel(UI hub, bool compact)
    {
        (this.hub, this.compact) = (hub, compact);
        short club = Game.GetCurrentUserClubID();
        look = Looks.Club(club);
        ColumnDefinitions = new ColumnDefinitions(compact ? "1.2*,*,*,*,*" : "1.5*,*,*,*,*");
        ColumnSpacing = compact ? 8 : 12;
        // The stadium's button opens the page with all buildings.
        var ground = BuildingRecipe.Of(GroundLook.Of(club), look);
        string state = ground.IsGrowing
            ? Opening(Game.GetInstance().g_StadiumPieceConstructionFinish)
            : Translation.GetText("count-seats", ("Count", Club.GetStadiumSize(club).ToString("n0", AppState.Culture)));
        Children.Add(Card(ground, StadiumData.GetName(Club.GetStadiumDataID(club)), state, null, Constants.FACILITIES_OVERVIEW_SCREEN));
        Add(Facility.Training, Constants.TRAINING_UPGRADES_SCREEN);
        Add(Facility.YouthAcademy, Constants.YOUTH_UPGRADES_SCREEN);
        Add(Facility.Scouting, Constants.SCOUT_UPGRADES_SCREEN);
        Add(Facility.ClubZone, Constants.CLUBZONE_UPGRADE_SCREEN);
    }

    /// <summary>Only the date, because a crane in the picture already shows the construction.</summary>
    private static string Opening(DateTime date) => TimeDateHelpers.FormatDayAndMonth(date);

    private void Add(Facility facility, int screen)
    {
        int level = Facilities.GetFacilityLevel(facility);
        var works = Facilities.GetUnlockInProgress(facility);
        string note =
            works == null ? Translation.GetText("level-number", ("Level", level.ToString(AppState.Culture))) : Opening(works.UnlockDate);
        var card = Card(BuildingRecipe.Of(facility, look), Facilities.GetFacilityName(facility), note, level, screen);
        SetColumn(card, Children.Count);
        Children.Add(card);
    }

    private Button Card(BuildingRecipe building, string name, string note, int? level, int screen)
    {
        var state = new DockPanel { HorizontalSpacing = 8 };
        if (!compact && level is { } reached)
            state.Children.Add(
                new LevelPips
                {
                    Reached = reached,
                    MarksNext = building.IsGrowing,
                    PipWidth = 6,
                    VerticalAlignment = VerticalAlignment.Center,
                    [DockPanel.DockProperty] = Dock.Right,
                }
            );
        state.Children.Add(Pose.Label(note, "small", building.IsGrowing ? "warn" : "t2"));
        var words = Pose.Column(compact ? 0 : 4, Pose.Label(name, compact ? "bold" : "sub"), state);
        words.Margin = new Thickness(compact ? 8 : 14, 0);
        DockPanel.SetDock(words, Dock.Bottom);
        var card = new Button
        {
            Classes = { "bare", "card" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            // The picture reaches from edge to edge.
            Padding = new Thickness(0, compact ? 2 : 6, 0, compact ? 6 : 12),
            Content = new DockPanel
            {
                Children =
                {
                    words,
                    new Picture { Recipe = building },
                },
            },
        }.Id(building.Kind.ToString());
        hub.Link(card, screen);
        return card;
    }
}
