using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Another club: its colours and ground as the picture, and below it what it has, its squad, its season and how it lines up.</summary>
[Screen(Constants.UNMANAGED_OVERVIEW_SCREEN, IsAboutOne = true)]
public sealed class ClubProfilePage : GamePage
{
    private const int FullSquad = 18,
        LineUps = 4;

    private int tab;

    protected override void OnOpened() => tab = Subject is ClubLineUp ? LineUps : 0;

    protected override Control Draw(bool compact)
    {
        if (Game.clubData((Subject as ClubLineUp)?.ClubID ?? Subject as short? ?? 0) is not { } club)
            return new EmptyNote { Title = Translation.GetText("no-such-club") };
        var body = new Decorator();
        var names = new List<string> { "overview", "squad", "schedule", "transfers" };
        if (club.squad.playerData.Count >= FullSquad)
            names.Add("lineups");
        tab = Math.Min(tab, names.Count - 1);
        var tabs = new Tabs
        {
            ItemsSource = names.Select(key => Translation.GetText(key)).ToArray(),
            SelectedIndex = tab,
            [DockPanel.DockProperty] = Dock.Top,
        };
        tabs.SelectionChanged += (_, _) =>
            Hub.Look(() =>
            {
                tab = tabs.SelectedIndex;
                body.Child = Tab();
            });
        body.Child = Tab();
        var head = new ClubHero(club, compact) { [DockPanel.DockProperty] = Dock.Top };
        return new DockPanel { VerticalSpacing = compact ? 4 : 8, Children = { head, tabs, body } };

        Control Tab() =>
            tab switch
            {
                0 => new ClubOverview(club, compact),
                1 => Squad(club),
                2 => Season(club, compact),
                3 => new ClubTransfersPanel(club.ID, compact),
                _ => LineUp(club, compact),
            };
    }

    private static Border Squad(Club club)
    {
        var table = new PlayerTable { Items = club.squad.playerData.ConvertAll(PlayerViews.Of), IsDense = true };
        table.SortBy("RatingHexagon", falling: true);
        table.OnRowPress<PlayerView>(player => Hub.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id, forceRedraw: true));
        return new Border { Classes = { "panel" }, Child = table };
    }

    /// <summary>What it has played, the last match first, and what is to come.</summary>
    private static Grid Season(Club club, bool compact)
    {
        var days = CalendarScheduleSetup
            .OnePerDay(club.Schedule, Game.GetInstance().CurrentDate)
            .ConvertAll(day => ScheduleLine.Of(day, club.ID));
        var season = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*"), ColumnSpacing = FrameSizes.Of(compact).Gap };
        foreach (
            var (column, (title, lines)) in new[]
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

    /// <summary>The side that it would send out with everybody fit.</summary>
    private static Border LineUp(Club club, bool compact) => Eleven(new Team(club.ID).lineup, Team.PickFormation(club.ID), compact);

    /// <param name="lineUp">Player ids, those of the bench last.</param>
    internal static Border Eleven(IEnumerable<int> lineUp, byte formation, bool compact)
    {
        var tokens = lineUp
            .Where(id => id > 0)
            .Select(
                (id, place) =>
                {
                    var player = Game.playerData(id);
                    return new MatchToken(
                        player,
                        new RatingHexagon(player.DisplayRating, compact ? 20 : 26),
                        [],
                        compact ? 30 : 46,
                        isOnPitch: place < Team.Starters
                    );
                }
            )
            .ToList();
        return new Border
        {
            Classes = { "panel" },
            Child =
                tokens.Count < Team.Starters
                    ? new EmptyNote { Title = Translation.GetText("no-players") }
                    : new SidePitch(formation, tokens, compact ? 56 : 76),
        };
    }
}
