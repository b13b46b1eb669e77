using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The club's money: how it stands, and where it comes from and goes.</summary>
[Screen(Constants.FINANCE_SCREEN, IsOfOwnClub = true)]
public sealed class FinancePage : GamePage
{
    private static readonly (TextKey Name, Func<ClubBooks, bool, Control> Draw)[] Views =
    [
        ("overview", Overview),
        ("detailed", Detailed),
        ("by-month", (books, compact) => new MonthBooksView(books, compact)),
        ("reports", Reports),
    ];

    private const int ByMonth = 2;

    private int view;

    protected override Control Draw(bool compact)
    {
        var books = ClubBooks.Now();
        var content = new Decorator();
        var explain = new ToolTipButton(() => TutorialController.Show(Tutorials.FinanceGraphs));
        var views = Pose.Views(
                content,
                Views.Select(each => Translation.GetText(each.Name)),
                view,
                chosen =>
                {
                    view = chosen;
                    explain.IsVisible = view == ByMonth;
                    return Views[view].Draw(books, compact);
                }
            )
            .Id("NavBar");
        views.Classes.Add("segments");
        views.HorizontalAlignment = HorizontalAlignment.Left;
        var bar = Pose.Row(8, views, explain);
        DockPanel.SetDock(bar, Dock.Top);
        return new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { bar, content } };
    }

    private static Grid Overview(ClubBooks books, bool compact)
    {
        double gap = FrameSizes.Of(compact).Gap;
        var course = new Grid
        {
            RowDefinitions = new RowDefinitions("*,*"),
            RowSpacing = gap,
            Children =
            {
                new BalancePanel(books, compact),
                new MonthsPanel(books, compact) { [Grid.RowProperty] = 1 },
            },
        };
        var prizes = new PrizesPanel(books.Report.PrizeMoneyDetail, compact) { [Grid.RowProperty] = 1 };
        var side = new Grid
        {
            RowDefinitions = new RowDefinitions("Auto,*,Auto"),
            RowSpacing = gap,
            [Grid.ColumnProperty] = 1,
            Children = { new OutlookPanel(books, compact), prizes, Sponsor(books, compact) },
        };
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "*,352" : "*,536"),
            ColumnSpacing = gap,
            Children = { course, side },
        };
    }

    private static DockPanel Detailed(ClubBooks books, bool compact)
    {
        var income = BooksPanel.OfIncome(books, compact);
        var outgoings = BooksPanel.OfOutgoings(books, compact);
        Grid.SetColumn(outgoings, 1);
        double gap = FrameSizes.Of(compact).Gap;
        var zone = new ClubZonePanel(books.Report.ClubZoneDetail, compact) { [DockPanel.DockProperty] = Dock.Bottom };
        var sides = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*,*"),
            ColumnSpacing = gap,
            Children =
            {
                income,
                outgoings,
                new SeasonPlanPanel(books.Report, compact) { [Grid.ColumnProperty] = 2 },
            },
        };
        return new DockPanel { VerticalSpacing = gap, Children = { zone, sides } };
    }

    private static Grid Reports(ClubBooks books, bool compact)
    {
        var idle = WageAdvice
            .GetAdvicePlayers(books.Club)
            .Select(player =>
                (
                    player,
                    Translation.GetText(
                        "wage-for-minutes",
                        ("Wage", Earns(player)),
                        ("Minutes", WageAdvice.Minutes(player).ToString("N0", AppState.Culture))
                    )
                )
            );
        var shares = new SharesView(books.Report, compact) { [Grid.RowProperty] = 1, [Grid.ColumnSpanProperty] = 2 };
        double gap = FrameSizes.Of(compact).Gap;
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*"),
            RowDefinitions = new RowDefinitions("Auto,*"),
            ColumnSpacing = gap,
            RowSpacing = gap,
            Children =
            {
                Earners(books.Club, compact),
                new PlayerNotesPanel("assistants-advice", idle, "no-players-yet", compact) { [Grid.ColumnProperty] = 1 },
                shares,
            },
        };
    }

    private static Border Earners(Club club, bool compact)
    {
        var table = new PlayerTable([
            PlayerColumns.Face,
            PlayerColumns.Name,
            PlayerColumns.Age,
            PlayerColumns.Condition,
            PlayerColumns.Morale,
            PlayerColumns.Value,
            PlayerColumns.Wage.Ranked(0),
            PlayerColumns.Rating,
        ])
        {
            Items = club.squad.Top5Earners.ConvertAll(id => PlayerViews.OfSquad(Game.playerData(id))),
            IsDense = true,
        };
        table.OnRowPress<PlayerView>(player => Links.Player(player.Id));
        table.NoData.Title = Translation.GetText("nobody-earns");
        return new Border
        {
            Classes = { "panel" },
            MinHeight = compact ? 240 : 264,
            Child = new DockPanel
            {
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "panelTitle", "name" },
                        Text = Translation.GetText("top-five-earners"),
                        Margin = new Avalonia.Thickness(16, compact ? 8 : 14, 16, 0),
                        [DockPanel.DockProperty] = Dock.Top,
                    },
                    table,
                },
            },
        };
    }

    private static string Earns(PlayerData player) => Translation.GetText("wages-a-week", ("Amount", Wages.Short(player.PaidWage)));

    /// <summary>A button that shows the sponsor and opens the offers. Without a sponsor it asks the user to choose one.</summary>
    private static Button Sponsor(ClubBooks books, bool compact)
    {
        bool hasSponsor = books.User.CurrentSponsor.ID != 0;
        var button = new Button
        {
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Center,
            [Grid.RowProperty] = 2,
        }.Id("ChooseSponsor");
        button.Classes.Add(hasSponsor ? "bare" : "large");
        button.Content = hasSponsor ? new SponsorCard(books.User.CurrentSponsor, true, compact) : Translation.GetText("choose-sponsor");
        if (hasSponsor)
            (button.Height, button.HorizontalContentAlignment) = (double.NaN, HorizontalAlignment.Stretch);
        Hub.Link(button, Constants.CLUBZONE_REPORTS_SCREEN);
        return button;
    }
}
