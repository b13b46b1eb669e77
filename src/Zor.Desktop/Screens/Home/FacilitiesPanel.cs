using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The club's buildings: the stadium large, and the four facilities with their levels.</summary>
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
        ColumnDefinitions = new ColumnDefinitions("1.5*,*,*");
        RowDefinitions = new RowDefinitions("*,*");
        ColumnSpacing = RowSpacing = FrameSizes.Of(compact).Gap;
        // The stadium opens the whole site, with the others round it.
        var ground = BuildingRecipe.Of(GroundLook.Of(club), look);
        string state = ground.IsGrowing
            ? Translation.GetText(
                "opens-on",
                ("Date", TimeDateHelpers.FormatDayAndMonth(Game.GetInstance().g_StadiumPieceConstructionFinish))
            )
            : Translation.GetText("count-seats", ("Count", Club.GetStadiumSize(club).ToString("n0", AppState.Culture)));
        var stadium = Card(ground, StadiumData.GetName(Club.GetStadiumDataID(club)), state, null, Constants.FACILITIES_OVERVIEW_SCREEN);
        SetRowSpan(stadium, 2);
        Children.Add(stadium);
        Add(Facility.Training, BuildingKind.Training, Constants.TRAINING_UPGRADES_SCREEN, 1, 0);
        Add(Facility.YouthAcademy, BuildingKind.Youth, Constants.YOUTH_UPGRADES_SCREEN, 2, 0);
        Add(Facility.Scouting, BuildingKind.Scouting, Constants.SCOUT_UPGRADES_SCREEN, 1, 1);
        Add(Facility.ClubZone, BuildingKind.ClubZone, Constants.CLUBZONE_UPGRADE_SCREEN, 2, 1);
    }

    private void Add(Facility facility, BuildingKind kind, int screen, int column, int row)
    {
        int level = Facilities.GetFacilityLevel(facility);
        var works = Facilities.GetUnlockInProgress(facility);
        string note =
            works == null
                ? Translation.GetText("level-number", ("Level", level.ToString(AppState.Culture)))
                : Translation.GetText("opens-on", ("Date", TimeDateHelpers.FormatDayAndMonth(works.UnlockDate)));
        var card = Card(
            new BuildingRecipe(kind, level, look, IsGrowing: works != null),
            Facilities.GetFacilityName(facility),
            note,
            level,
            screen
        );
        (card[ColumnProperty], card[RowProperty]) = (column, row);
        Children.Add(card);
    }

    private Button Card(BuildingRecipe building, string name, string note, int? level, int screen)
    {
        var foot = new DockPanel
        {
            Children =
            {
                new TextBlock
                {
                    Classes = { "small", building.IsGrowing ? "warn" : "t2", "name" },
                    Text = note,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
        if (level is { } reached && !compact)
            foot.Children.Insert(
                0,
                new LevelPips
                {
                    Reached = reached,
                    MarksNext = building.IsGrowing,
                    PipWidth = building.IsGrowing ? 5 : 9,
                    VerticalAlignment = VerticalAlignment.Center,
                    [DockPanel.DockProperty] = Dock.Right,
                }
            );
        var words = new StackPanel
        {
            Spacing = compact ? 0 : 4,
            [DockPanel.DockProperty] = Dock.Bottom,
            Children =
            {
                new TextBlock { Classes = { compact ? "bold" : "sub", "name" }, Text = name },
                foot,
            },
        };
        var card = new Button
        {
            Classes = { "bare", "card" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Padding = compact ? new Thickness(10, 8) : new Thickness(14, 12),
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
