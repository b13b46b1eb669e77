using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The player chosen in a table: his picture, his last matches, his season, and what can be done with him.</summary>
public sealed class PlayerPeek : Border
{
    private const int BestMark = 10;

    /// <param name="moved">Called when the player has moved between first team and reserves.</param>
    public PlayerPeek(UI hub, PlayerData player, bool compact, Action moved)
    {
        Classes.Add("panel");
        ClipToBounds = true;
        var view = PlayerViews.OfSquad(player);
        var open = new Button { Content = Translation.GetText("open-profile"), HorizontalAlignment = HorizontalAlignment.Stretch }.Id(
            "OpenProfile"
        );
        hub.LinkToPlayer(open, player.Id);
        var actions = new DockPanel { HorizontalSpacing = 8, Margin = new Thickness(0, compact ? 4 : 10, 0, 0) };
        if (player.IsAtUserClub)
        {
            actions.Children.Add(
                Quick(
                    player,
                    player.IsFirstTeam ? "move-to-reserve" : "move-to-first",
                    player.IsFirstTeam ? "AccountArrowDownOutline" : "AccountArrowUpOutline",
                    "MoveTeam",
                    () =>
                    {
                        PlayerProfileHelpers.Do(player.IsFirstTeam ? PlayerActions.MoveToReserve : PlayerActions.MoveToFirst, player);
                        moved();
                    }
                )
            );
            var possible = PlayerActionRules.Of(player);
            if (possible.Contains(PlayerActions.AddToTransferList))
                actions.Children.Add(
                    Quick(
                        player,
                        "add-to-transfer-list",
                        "ArrowTopRight",
                        "TransferList",
                        () => PlayerProfileHelpers.Do(PlayerActions.AddToTransferList, player)
                    )
                );
            else if (possible.Contains(PlayerActions.RemoveFromTransferList))
                actions.Children.Add(
                    Quick(
                        player,
                        "remove-from-transfer-list",
                        "ArrowBottomLeft",
                        "TransferList",
                        () => PlayerProfileHelpers.Do(PlayerActions.RemoveFromTransferList, player)
                    )
                );
        }
        if (hub.Registry.Has(Constants.PLAYER_PROFILE_SCREEN))
            actions.Children.Add(open);
        var words = new StackPanel
        {
            Margin = new Thickness(16),
            Spacing = compact ? 8 : 10,
            Children =
            {
                new TextBlock { Classes = { "heading", "name" }, Text = player.FullName },
                Facts(view),
                Form(player, compact),
                Season(view),
                actions,
            },
        };
        if (compact)
            words.Children.Add(Terms(view));
        Child = new StackPanel { Children = { Picture(view, compact), words } };
    }

    private static Button Quick(PlayerData player, TextKey key, string icon, string id, Action press)
    {
        string name = Translation.GetText(key);
        var button = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = icon, Size = 18 },
            // After the press, the button may do the opposite, or the same with the next player.
            Tag = (player.Id, name),
            [DockPanel.DockProperty] = Dock.Right,
        }.Id(id);
        ToolTip.SetTip(button, name);
        Avalonia.Automation.AutomationProperties.SetName(button, name);
        button.OnPress(press);
        return button;
    }

    /// <summary>What the table has no room for in narrow windows.</summary>
    private static TitleValueList Terms(PlayerView player) =>
        new()
        {
            RowHeight = 30,
            Facts =
            [
                new(Translation.GetText("wages"), MonetaryHelpers.GetValueTextPrecise(player.Wage, true)),
                new(
                    Translation.GetText("contract-until"),
                    player.ContractEnd is { } end ? TimeDateHelpers.FormatShortDateForVersion(end) : Columns.Missing
                ),
                new(Translation.GetText("squad-status"), PlayerSquadStatus.GetStatusString(player.SquadStatus)),
            ],
        };

    /// <param name="less">By how much it is lower than usual, so that more words fit below it.</param>
    internal static Panel Picture(PlayerView player, bool compact, double less = 0)
    {
        var paint = ClubPaint.Of(player.Club);
        double height = (compact ? 196 : 268) - less;
        return new Panel
        {
            Height = height,
            Children =
            {
                new PitchLines
                {
                    Ground = paint.Fill,
                    Stripes = 6,
                    LineStrength = .25,
                    Circle = 86,
                    Box = 0,
                },
                new TextBlock
                {
                    Text = player.SquadNoText,
                    Foreground = paint.On,
                    FontSize = compact ? 60 : 88,
                    FontWeight = FontWeight.ExtraBold,
                    LetterSpacing = -4,
                    Margin = new Thickness(16, compact ? 2 : -4, 0, 0),
                },
                new Picture(player.Face, height - 4)
                {
                    HorizontalAlignment = HorizontalAlignment.Right,
                    VerticalAlignment = VerticalAlignment.Bottom,
                    Margin = new Thickness(0, 0, -16, 0),
                },
                new RatingHexagon(player.Rating, compact ? 48 : 56)
                {
                    HorizontalAlignment = HorizontalAlignment.Left,
                    VerticalAlignment = VerticalAlignment.Bottom,
                    Margin = new Thickness(16),
                    IsVisible = player.Rating >= 1,
                },
            },
        };
    }

    internal static StackPanel Facts(PlayerView player) =>
        new()
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            Children =
            {
                new PositionChip { Position = player.Position },
                new Picture(new FlagRecipe(player.Country), 21, 14) { VerticalAlignment = VerticalAlignment.Center },
                new TextBlock
                {
                    Classes = { "t2" },
                    Text = Translation.GetText("age-in-years", ("Number", player.Age.ToString(AppState.Culture))),
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };

    private static Control Form(PlayerData player, bool compact)
    {
        int[] marks = player.HasCareerStats ? player.CareerStats.RecentForm : [];
        if (marks.Length < 2)
            return new TextBlock
            {
                Classes = { "small", "t3", "wrap" },
                Text = Translation.GetText("no-form-yet"),
                Height = compact ? 74 : 92,
            };
        var graph = new LineGraph
        {
            Height = compact ? 74 : 92,
            Side = 16,
            ValueMarks = [4, 8],
        };
        graph.Show([GraphLine.Of(Translation.GetText("form"), marks.Select(mark => (double)mark))], new AxisScale(2, BestMark - 2));
        return graph;
    }

    private static FigureStrip Season(PlayerView player)
    {
        var season = player.Season!;
        return new([
            new(Translation.GetText("Squad-Apps"), season.TotalAppearances.ToString(AppState.Culture)),
            new(Translation.GetText("Squad-GoalsScored"), season.GetStat(StatType.Goal).ToString(AppState.Culture)),
            player.IsKeeper
                ? new(Translation.GetText("clean-sheets"), season.GetStat(StatType.CleanSheets).ToString(AppState.Culture))
                : new(Translation.GetText("Squad-Assists"), season.GetStat(StatType.Assist).ToString(AppState.Culture)),
            new(Translation.GetText("Squad-AvgPerformance"), player.Average?.ToString("0.0", AppState.Culture) ?? Columns.Missing),
        ]);
    }
}
