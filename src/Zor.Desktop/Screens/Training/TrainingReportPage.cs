using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What training does for each player, and the session of the week in figures.</summary>
[Screen(Constants.TRAINING_REPORTS_SCREEN, IsOfOwnClub = true)]
public sealed class TrainingReportPage : GamePage
{
    private const int Young = 24;

    private static readonly (TextKey Name, Predicate<PlayerData> Fits)[] Groups =
    [
        ("first-team", player => player.IsFirstTeam),
        ("reserve-team", player => !player.IsFirstTeam),
        ("youth-players", player => player.Age < Young),
    ];

    private int group;

    /// <summary>Whether the bars still have to grow to their new values, which they do once after a session.</summary>
    private bool isNew;

    protected override void OnOpened() => isNew = Subject is OrderedDictionary<int, TrainingGain>;

    protected override Control Draw(bool compact)
    {
        World.Training.GetInstance().AddMissingTrainingPlayers();
        // On later days it is no longer known how tired the squad was before the session.
        bool isFresh = Game.GetInstance().g_trainingManager.PlayerChanges.LastOrDefault()?.TrainingDate == Game.GetInstance().CurrentDate;
        var gains = isFresh ? Subject as OrderedDictionary<int, TrainingGain> : null;
        var shown = Game.CurrentUserClubData!.squad.playerData.FindAll(Groups[group].Fits);
        // When most players are not match fit, an icon without words is enough for each.
        bool isCommon = shown.Count(player => player.IsNotMatchFit) > shown.Count / 2;
        var players = shown.ConvertAll(player =>
            PlayerViews.OfSquad(player) with
            {
                Training = TrainingProgress.Of(player, gains?.GetValueOrDefault(player.Id) ?? default, isNew),
                Tags = TagOf(player, isCommon),
            }
        );
        isNew = false;
        var table = new PlayerTable(TrainingColumns.All) { IsDense = true, Items = Ranked(players) };
        table.OnRowPress<PlayerView>(player =>
        {
            AnalyticsController.LogEvent("training_viewPlayerReport");
            Hub.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id);
        });
        var side = new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap };
        if (Best() is { } best)
            side.Children.Add(BestOf(best, compact));
        var start = new TrainingStart(
            () => Hub.ChangeScreen(Constants.TRAINING_DRILLS_SCREEN, new TrainingOrder(), forceRedraw: true),
            isNext: false
        )
        {
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        side.Children.Add(
            new Border
            {
                Classes = { "panel" },
                Padding = new Thickness(compact ? 14 : 16),
                Child = new DockPanel
                {
                    Children =
                    {
                        start,
                        new SnugBlock { Child = new TrainingSummaryPanel(compact) },
                    },
                },
            }
        );
        return new TableWithSide(Head(players.Count), table, side, compact);
    }

    /// <summary>Why a player does not learn, or is weaker than usual.</summary>
    private static PlayerTag[] TagOf(PlayerData player, bool isCommon) =>
        player switch
        {
            { IsInjured: true } => [.. PlayerTags.Absence(player)],
            { IsNotMatchFit: true } =>
            [
                new PlayerTag(isCommon ? "" : Translation.GetText("not-match-fit"), "RunFast", Paint.Warn)
                {
                    Meaning = Translation.GetText("match-fitness-description"),
                },
            ],
            _ when player.Morale <= TrainingConfig.MoraleLevelDecrease =>
            [
                new PlayerTag(Translation.GetText("unhappy"), "EmoticonSadOutline", Paint.Warn),
            ],
            _ => [],
        };

    /// <summary>The players who improve most come first, and those past their peak last.</summary>
    private static List<PlayerView> Ranked(List<PlayerView> players) =>
        players
            .OrderBy(player => player.Trend == RatingTrend.Falling)
            .ThenByDescending(player => player.Training!.Next - player.Training.Rating)
            .ThenByDescending(player => player.Trend == RatingTrend.Peak)
            .ToList();

    private static (PlayerData Player, float Gain)? Best() =>
        Game.GetInstance().g_trainingManager.PlayerChanges.LastOrDefault()?.PlayerChanges is { Count: > 0 } changes
        && changes.Where(change => Game.playerData(change.Key).IsAtUserClub).DefaultIfEmpty().MaxBy(change => change.Value)
            is { Value: > 0 } best
            ? (Game.playerData(best.Key), best.Value)
            : null;

    private static Border BestOf((PlayerData Player, float Gain) best, bool compact)
    {
        var view = PlayerViews.Of(best.Player);
        var open = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Content = PlayerPeek.Picture(view, compact),
        }.Id("BestPlayer");
        Avalonia.Automation.AutomationProperties.SetName(open, view.FullName);
        Hub.LinkToPlayer(open, view.Id);
        var words = new DockPanel
        {
            Margin = new Thickness(compact ? 14 : 16, compact ? 8 : 12),
            Children =
            {
                new TextBlock
                {
                    Classes = { "heading", "pos" },
                    Text = Cultures.Signed(best.Gain, "0.00"),
                    VerticalAlignment = VerticalAlignment.Center,
                    [DockPanel.DockProperty] = Dock.Right,
                },
                new StackPanel
                {
                    Children =
                    {
                        new TextBlock { Classes = { "heading", "name" }, Text = view.ShortName },
                        Pose.Label(Translation.GetText("training-best"), "small", "t3"),
                    },
                },
            },
        };
        return new Border
        {
            Classes = { "panel" },
            ClipToBounds = true,
            Child = new StackPanel { Children = { open, words } },
            [DockPanel.DockProperty] = Dock.Top,
        };
    }

    private DockPanel Head(int players)
    {
        var tabs = new Tabs
        {
            Classes = { "segments" },
            VerticalAlignment = VerticalAlignment.Center,
            SelectedIndex = group,
        }.Id("TabButtons");
        foreach (var (name, _) in Groups)
            tabs.Items.Add(new Tab { Content = Translation.GetText(name) });
        tabs.SelectedIndex = group;
        tabs.SelectionChanged += (_, _) =>
        {
            if (tabs.SelectedIndex < 0 || tabs.SelectedIndex == group)
                return;
            group = tabs.SelectedIndex;
            Redraw();
        };
        string count = Counted.Players(players);
        return new DockPanel
        {
            Height = 64,
            Margin = new Thickness(16, 0),
            HorizontalSpacing = 12,
            [DockPanel.DockProperty] = Dock.Top,
            Children =
            {
                tabs,
                new TextBlock
                {
                    Classes = { "t2", "name" },
                    Text = count,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
    }
}
