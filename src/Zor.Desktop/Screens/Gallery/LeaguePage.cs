using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Clubs against each other: league table, matches in every state, winners and the pair before a match.</summary>
public sealed class LeaguePage : IGalleryPage
{
    public string Name => "Clubs and matches";

    public int Order => 33;

    public Control Wide()
    {
        var page = new Grid
        {
            Margin = new Thickness(32, 24),
            ColumnDefinitions = new ColumnDefinitions("*,460,460"),
            ColumnSpacing = 16,
        };
        var middle = Pose.Column(16, Panel("Fixture lines", Fixtures()), Panel("Winners", Winners()));
        var right = Pose.Column(
            16,
            Panel("Score lines", Scores()),
            new Border
            {
                Classes = { "panel" },
                Height = 200,
                Child = Ahead(72),
            },
            Panel("Managers", Managers())
        );
        Grid.SetColumn(middle, 1);
        Grid.SetColumn(right, 2);
        page.Children.AddRange([Standings(), middle, right]);
        return page;
    }

    public Control Compact()
    {
        var page = new Grid
        {
            Margin = new Thickness(16),
            ColumnDefinitions = new ColumnDefinitions("*,372"),
            ColumnSpacing = 12,
            RowDefinitions = new RowDefinitions("688,Auto"),
            RowSpacing = 12,
        };
        var right = Pose.Column(
            12,
            Panel("Score lines", Scores()),
            new Border
            {
                Classes = { "panel" },
                Height = 180,
                Child = Ahead(56),
            }
        );
        Grid.SetColumn(right, 1);
        var below = new UniformGrid
        {
            Columns = 2,
            ColumnSpacing = 12,
            Children = { Panel("Fixture lines", Fixtures()), Panel("Winners", Winners()) },
        };
        Grid.SetRow(below, 1);
        var managers = Panel("Managers", Managers());
        Grid.SetColumn(managers, 1);
        Grid.SetRow(managers, 1);
        page.Children.AddRange([Standings(), right, below, managers]);
        return new ScrollViewer { Content = page };
    }

    private static Border Standings()
    {
        var legend = new ZoneLegend(
            (TableZone.Champions, "Champions"),
            (TableZone.Continental, "Continental cup"),
            (TableZone.LowerContinental, "Continental shield"),
            (TableZone.PlayOff, "Play-off"),
            (TableZone.Relegation, "Relegation")
        )
        {
            Margin = new Thickness(16, 14),
        };
        DockPanel.SetDock(legend, Dock.Bottom);
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel
            {
                Children =
                {
                    legend,
                    new StandingsTable { Items = SampleSeason.Table, IsOwn = row => row.Club == SampleSquad.Club },
                },
            },
        };
    }

    private static MatchUp Ahead(double badges)
    {
        var time = new StackPanel
        {
            Children = { Centred("Sat 14 Nov", "bold", "t2"), Centred("17:30", "title"), Centred("Crown Division", "caption") },
        };
        return new MatchUp(SampleClubs.League[0], SampleClubs.League[1], time, "LDWWWW", "WDDWWL", badges);
    }

    private static TextBlock Centred(string text, params string[] classes)
    {
        var block = Pose.Text(text, classes);
        block.HorizontalAlignment = HorizontalAlignment.Center;
        return block;
    }

    private static ItemList<FixtureView, FixtureLine> Fixtures() => new() { ItemsSource = SampleSeason.Fixtures };

    private static ItemList<FixtureView, ScoreLine> Scores() =>
        new() { IsOwn = match => match.Date?.Day == 14, ItemsSource = SampleSeason.Fixtures };

    private static ItemList<WinnerView, WinnerRow> Winners() =>
        new() { IsOwn = winner => winner.Club == SampleSquad.Club, ItemsSource = SampleSeason.Winners };

    private static StackPanel Managers()
    {
        var known = new ManagerHeader();
        known.Show(
            new ManagerView(
                "Niall Corrigane",
                "Regional coach",
                new FaceRecipe(77, 48, 1, 8, 12, 2, Dress: FaceDress.Suit),
                SampleSquad.Club
            )
        );
        var unknown = new ManagerHeader();
        unknown.Show(new ManagerView("Bartholomew Featherstonehaugh-Cholmondeley"));
        var column = Pose.Column(12, known, unknown);
        column.Margin = new Thickness(16, 0, 16, 16);
        return column;
    }

    private static Border Panel(string title, Control content)
    {
        var text = Pose.Text(title, "panelTitle");
        text.Margin = new Thickness(16, 14, 16, 10);
        return new Border
        {
            Classes = { "panel" },
            Child = new StackPanel { Children = { text, content } },
        };
    }
}
