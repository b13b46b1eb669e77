using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>All national teams by continent. The user can take over any of them.</summary>
public class InternationalTeamSelectModal : Border
{
    private static readonly ModalRow Row = new("Modals/InternationalTeamSelectModal", "select-country");

    private static readonly (TextKey Name, Continent[] Parts)[] Regions =
    [
        ("continent-1", [Continent.Europe]),
        ("americas", [Continent.SouthAmerica, Continent.NorthAmerica]),
        ("asia-australia", [Continent.Asia, Continent.Australia]),
        ("continent-5", [Continent.Africa]),
    ];

    private readonly Decorator chosen = new() { [Grid.ColumnProperty] = 1 };
    private readonly Dictionary<InternationalTeam, Border> rows = [];
    private readonly StackPanel countries = new();

    public static void Open() => ModalController.Instance.Show<InternationalTeamSelectModal>(Row).Fill();

    private void Fill()
    {
        AnalyticsController.LogEvent("visitPickTeam");
        var tabs = new Tabs
        {
            Classes = { "segments" },
            ItemsSource = Regions.Select(region => Translation.GetText(region.Name)).ToArray(),
            SelectedIndex = 0,
            HorizontalAlignment = HorizontalAlignment.Left,
            Margin = new Thickness(0, 0, 0, 12),
            [DockPanel.DockProperty] = Dock.Top,
        }.Id("Continents");
        tabs.SelectionChanged += (_, _) => UI.GetInstance().Look(() => Draw(Regions[tabs.SelectedIndex].Parts));
        var list = new Border
        {
            Classes = { "panel" },
            ClipToBounds = true,
            Child = new ScrollViewer { Content = countries },
        };
        this.Node<Panel>("BottomPanel")
            .Children.Add(
                new Grid
                {
                    ColumnDefinitions = new ColumnDefinitions("*,400"),
                    ColumnSpacing = 16,
                    Children =
                    {
                        new DockPanel { Children = { tabs, list } },
                        chosen,
                    },
                }
            );
        Draw(Regions[0].Parts);
    }

    private void Draw(Continent[] parts)
    {
        rows.Clear();
        countries.Children.Clear();
        var teams = parts
            .SelectMany(part => Game.GetInstance().g_InternationalTeam.Values.Where(team => team.ContinentID == (int)part))
            .ToList();
        foreach (var team in teams)
            countries.Children.Add(RowOf(team));
        Choose(teams[0]);
    }

    private Button RowOf(InternationalTeam team)
    {
        var stars = new StarRow
        {
            Size = 14,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        Helpers.CalculateStarRating(stars, team.Squad.Top15DisplayRating);
        var name = Pose.Text(team.Name, "panelTitle", "name");
        name.VerticalAlignment = VerticalAlignment.Center;
        var ground = rows[team] = new Border
        {
            Height = 48,
            Padding = new Thickness(16, 0),
            Child = new DockPanel
            {
                HorizontalSpacing = 12,
                Children =
                {
                    stars,
                    new Picture(Looks.Nation(team.AssociationID).Badge, 32) { VerticalAlignment = VerticalAlignment.Center },
                    name,
                },
            },
        };
        var row = new Button
        {
            Classes = { "bare", "row" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Content = ground,
        }.Id(team.Code);
        AutomationProperties.SetName(row, team.Name);
        row.OnPress(() => UI.GetInstance().Look(() => Choose(team)));
        return row;
    }

    private void Choose(InternationalTeam team)
    {
        foreach (var (other, row) in rows)
            row.Classes.Set("wash", other == team);
        chosen.Child = NationalJobs.CardOf(team, isLarge: true, "take-control", "TakeControlBtn");
    }
}
