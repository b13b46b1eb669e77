using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The page of another club: its colours and ground at the top, and below them its overview, squad, season and line-up.</summary>
[Screen(Constants.UNMANAGED_OVERVIEW_SCREEN, IsAboutOne = true)]
public sealed class ClubProfilePage : GamePage
{
    private const string Overview = "overview",
        LineUps = "lineups";
    private const int FullSquad = 18;

    /// <summary>The text key that names the open tab.</summary>
    private TextKey tab = Overview;

    public override object? Choice
    {
        get => tab.Name;
        set => tab = value is string name ? TextKey.Unchecked(name) : Overview;
    }

    protected override void OnOpened() => tab = Subject is ClubLineUp ? LineUps : Overview;

    protected override Control Draw(bool compact)
    {
        if (Game.clubData((Subject as ClubLineUp)?.ClubID ?? SubjectTeam ?? 0) is not { } club)
            return new EmptyNote { Title = Translation.GetText("no-such-club") };
        var body = new Decorator();
        var names = new List<TextKey> { Overview, "squad", "schedule", "transfers", "stats", "history" };
        if (club.squad.playerData.Count >= FullSquad)
            names.Insert(names.IndexOf("stats"), LineUps);
        if (!names.Contains(tab))
            tab = Overview;
        var tabs = new Tabs { ItemsSource = names.Select(key => Translation.GetText(key)).ToArray(), SelectedIndex = names.IndexOf(tab) };
        tabs.SelectionChanged += (_, _) =>
            Hub.Look(() =>
            {
                tab = names[tabs.SelectedIndex];
                body.Child = Tab();
            });
        body.Child = Tab();
        var head = new ClubHero(club, compact) { [DockPanel.DockProperty] = Dock.Top };
        var bar = new DockPanel { Children = { tabs }, [DockPanel.DockProperty] = Dock.Top };
        if (JobApplicationManager.CanTakeOver(club))
            bar.Children.Insert(0, TakeOver(club));
        return new DockPanel { VerticalSpacing = compact ? 4 : 8, Children = { head, bar, body } };

        Control Tab() =>
            tab.Name switch
            {
                "squad" => new ClubSquadView(club),
                "schedule" => Season(club, compact),
                "transfers" => new ClubTransfersPanel(club.ID, compact),
                LineUps => new PredictedSideView(PredictedSide.OfClub(club), compact),
                "stats" => new StatsSections(CompetitionStats.OfClub(club), 0, compact, isLow: true, isOfOneClub: true),
                "history" => new ClubPastView(club, compact),
                _ => new ClubOverview(club, compact),
            };
    }

    private static Button TakeOver(Club club)
    {
        int price = club.TakeoverPrice;
        string credits = price.ToString("N0", AppState.Culture);
        var button = Pose.Button(
                Translation.GetText("take-over-for-credits", ("Credits", credits)),
                () =>
                    ShopPurchase.Ask(
                        Translation.GetText("take-over-question", ("Club Name", club.Name)),
                        price,
                        () => Game.GetInstance().jobApplicationManager.TakeOver(club),
                        Translation.GetText("take-over-leaves")
                    )
            )
            .Id("TakeOver");
        (button.VerticalAlignment, button[DockPanel.DockProperty]) = (VerticalAlignment.Center, Dock.Right);
        return button;
    }

    /// <summary>The club's played matches, the latest first, and its next ones.</summary>
    private static Grid Season(Club club, bool compact)
    {
        var days = CalendarScheduleSetup
            .OnePerDay(club.Schedule, Game.GetInstance().CurrentDate)
            .ConvertAll(day => ScheduleLine.Of(day, club.ID));
        var season = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*"), ColumnSpacing = FrameSizes.Of(compact).Gap };
        foreach (
            var (column, (title, lines)) in new (TextKey, IEnumerable<ScheduleLine>)[]
            {
                ("results", days.FindAll(day => day.Entry.Played).AsEnumerable().Reverse()),
                ("still-to-play", days.FindAll(day => !day.Entry.Played)),
            }.Index()
        )
            season.Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Child = new DockPanel
                    {
                        Children =
                        {
                            new TextBlock
                            {
                                Classes = { "panelTitle" },
                                Text = Translation.GetText(title),
                                Margin = new Thickness(16, 14, 16, 10),
                                [DockPanel.DockProperty] = Dock.Top,
                            },
                            new ScheduleList(lines),
                        },
                    },
                    [Grid.ColumnProperty] = column,
                }
            );
        return season;
    }
}
