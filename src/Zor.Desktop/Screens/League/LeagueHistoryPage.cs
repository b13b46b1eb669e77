using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Who has won a league, the holders as the picture of the page, and which clubs did so most often.</summary>
[Screen(Constants.LEAGUE_HISTORY_SCREEN)]
public sealed class LeagueHistoryPage : LeagueGamePage
{
    protected override Control Draw(ChosenLeague league, bool compact)
    {
        double gap = FrameSizes.Of(compact).Gap;
        var choices = Choices(league);
        DockPanel.SetDock(choices, Dock.Top);
        var honours = league.LeagueData.Honours.OrderByDescending(entry => entry.Key).ToList();
        if (honours.Count == 0)
            return new DockPanel
            {
                VerticalSpacing = gap,
                Children =
                {
                    choices,
                    new Border
                    {
                        Classes = { "panel" },
                        Child = new EmptyNote
                        {
                            Title = Translation.GetText("no-winners-yet"),
                            Advice = Translation.GetText("no-winners-yet-advice"),
                        },
                    },
                },
            };

        var years = List(honours.Select(entry => new WinnerView(entry.Key.ToString(AppState.Culture), LookOf(entry.Value))));
        var titles = honours
            .Where(entry => Game.clubData(entry.Value) != null)
            .CountBy(entry => entry.Value)
            .OrderByDescending(club => club.Value)
            .Select(club => new WinnerView($"{club.Value}×", LookOf(club.Key)));
        var page = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*,*"), ColumnSpacing = gap };
        foreach (
            var (column, part) in new Control[]
            {
                Holders(league, honours[0].Key, honours[0].Value, compact),
                Panel("winners-by-year", years),
                Beside(league, Panel("most-titles", List(titles)), compact),
            }.Index()
        )
        {
            Grid.SetColumn(part, column);
            page.Children.Add(part);
        }
        return new DockPanel { VerticalSpacing = gap, Children = { choices, page } };
    }

    /// <summary>Once somebody has won something this season, it takes the upper part of the column.</summary>
    private static Control Beside(ChosenLeague league, Border titles, bool compact)
    {
        var awards = new LeagueAwardsPanel(league, compact);
        if (!awards.IsVisible)
            return titles;
        Grid.SetRow(titles, 1);
        return new Grid
        {
            RowDefinitions = new RowDefinitions("Auto,*"),
            RowSpacing = FrameSizes.Of(compact).Gap,
            Children = { awards, titles },
        };
    }

    private static Button Holders(ChosenLeague league, short year, short club, bool compact)
    {
        var look = LookOf(club) ?? ClubLook.None;
        var colours = ClubPaint.Of(look);
        double trophy = compact ? 210 : 400,
            badge = compact ? 72 : 120;
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Spacing = compact ? 8 : 16,
            Children =
            {
                new Picture
                {
                    Recipe = TrophyImageController.GetLeagueTrophyImage(league.LeagueDataID),
                    Width = trophy,
                    Height = trophy,
                    HorizontalAlignment = HorizontalAlignment.Center,
                },
                new Picture
                {
                    Recipe = new BadgeRecipe(look),
                    Width = badge,
                    Height = badge,
                    HorizontalAlignment = HorizontalAlignment.Center,
                },
                new TextBlock
                {
                    Classes = { compact ? "title" : "xl", "wrap" },
                    Text = look.Name,
                    Foreground = colours.On,
                    TextAlignment = Avalonia.Media.TextAlignment.Center,
                },
                new TextBlock
                {
                    Classes = { "sub" },
                    Text = Translation.GetText("champions-of", ("Year", year.ToString(AppState.Culture))),
                    Foreground = colours.On,
                    HorizontalAlignment = HorizontalAlignment.Center,
                },
            },
        };
        var button = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Content = new Border
            {
                CornerRadius = new CornerRadius(6),
                ClipToBounds = true,
                Child = new Panel
                {
                    Children =
                    {
                        new PitchLines
                        {
                            Ground = colours.Fill,
                            Upright = true,
                            Stripes = 12,
                            StripeStrength = .05,
                            LineStrength = .26,
                            Circle = trophy * .55,
                            Box = 0,
                        },
                        words,
                    },
                },
            },
        };
        Hub.LinkToClub(button, club);
        return button;
    }

    private static RowList<WinnerView> List(IEnumerable<WinnerView> winners)
    {
        short own = Game.GetCurrentUserClubID();
        var list = new ItemList<WinnerView, WinnerRow> { IsOwn = winner => winner.Club?.Id == own, ItemsSource = winners.ToList() };
        list.OnRowPress<WinnerView>(winner =>
        {
            if (winner.Club != null)
                Hub.OpenClub(winner.Club.Id);
        });
        return list;
    }

    private static ClubLook? LookOf(short club) => Game.clubData(club) == null ? null : Looks.Club(club);

    private static Border Panel(string title, Control content) =>
        new()
        {
            Classes = { "panel" },
            Child = new DockPanel
            {
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "panelTitle", "name" },
                        Text = Translation.GetText(title),
                        Margin = new Thickness(16, 14, 16, 10),
                        [DockPanel.DockProperty] = Dock.Top,
                    },
                    content,
                },
            },
        };
}
