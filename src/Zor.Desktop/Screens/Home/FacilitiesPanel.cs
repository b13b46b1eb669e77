using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The club's buildings: the stadium large, and the four facilities with their levels.</summary>
public sealed class FacilitiesPanel : Grid
{
    private const int Levels = 10;

    private readonly UI hub;
    private readonly bool compact;
    private readonly ClubLook look;

    public FacilitiesPanel(UI hub, bool compact)
    {
        (this.hub, this.compact) = (hub, compact);
        short club = Game.GetCurrentUserClubID();
        look = Looks.Club(club);
        int seats = Club.GetStadiumSize(club);
        ColumnDefinitions = new ColumnDefinitions("1.5*,*,*");
        RowDefinitions = new RowDefinitions("*,*");
        ColumnSpacing = RowSpacing = FrameSizes.Of(compact).Gap;
        var stadium = Card(BuildingKind.Stadium, StadiumLevels.Of(seats), StadiumData.GetName(Club.GetStadiumDataID(club)), Translation.GetText("count-seats", ("Count", seats.ToString("n0", AppState.Culture))), null, Constants.STADIUM_SCREEN);
        SetRowSpan(stadium, 2);
        Children.Add(stadium);
        Add(Facility.Training, BuildingKind.Training, Constants.TRAINING_SCREEN, 1, 0);
        Add(Facility.YouthAcademy, BuildingKind.Youth, Constants.YOUTH_SCREEN, 2, 0);
        Add(Facility.Scouting, BuildingKind.Scouting, Constants.SCOUT_SCREEN, 1, 1);
        Add(Facility.ClubZone, BuildingKind.ClubZone, Constants.CLUBZONE_SCREEN, 2, 1);
    }

    private void Add(Facility facility, BuildingKind kind, int screen, int column, int row)
    {
        int level = Facilities.GetFacilityLevel(facility);
        // Buildings are drawn in six sizes.
        var card = Card(kind, Math.Clamp((level + 1) * 6 / Levels, 1, 6), Facilities.GetFacilityName(facility), $"{Translation.GetText("facilities-level")} {level}", level, screen);
        (card[ColumnProperty], card[RowProperty]) = (column, row);
        Children.Add(card);
    }

    private Button Card(BuildingKind kind, int size, string name, string note, int? level, int screen)
    {
        var foot = new DockPanel { Children = { new TextBlock { Classes = { "small", "t2", "name" }, Text = note, VerticalAlignment = VerticalAlignment.Center } } };
        if (level is { } reached && !compact)
        {
            var pips = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 3, VerticalAlignment = VerticalAlignment.Center, [DockPanel.DockProperty] = Dock.Right };
            for (int i = 0; i < Levels; i++)
                pips.Children.Add(new Border { Width = 9, Height = 5, CornerRadius = new CornerRadius(2), Background = i < reached ? Paint.ClubLine : Paint.Field });
            foot.Children.Insert(0, pips);
        }
        var words = new StackPanel { Spacing = compact ? 0 : 4, [DockPanel.DockProperty] = Dock.Bottom, Children = { new TextBlock { Classes = { compact ? "bold" : "sub", "name" }, Text = name }, foot } };
        var card = new Button
        {
            Classes = { "bare", "card" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Padding = compact ? new Thickness(10, 8) : new Thickness(14, 12),
            Content = new DockPanel { Children = { words, new Picture { Recipe = new BuildingRecipe(kind, size, look, Crowded: kind == BuildingKind.Stadium) } } },
        }.Id(kind.ToString());
        hub.Link(card, screen);
        return card;
    }
}
