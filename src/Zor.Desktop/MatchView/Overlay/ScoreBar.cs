using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>Both clubs in their colours with the score, the clock between them, and the scorers below.</summary>
public sealed class ScoreBar : Panel
{
    /// <summary>For how many seconds a goal in another match is shown.</summary>
    private const double NewsTime = 4;

    private const double Beside = 10,
        Gap = 8;

    private readonly WatchedMatch match;
    private readonly TextBlock clock = new(),
        period = new() { Classes = { "caption", "t2" }, HorizontalAlignment = HorizontalAlignment.Center };
    private readonly TextBlock tie = new() { Classes = { "small", "bold", "wrap" }, TextAlignment = TextAlignment.Center };
    private readonly TextBlock[] goals = [new(), new()],
        scorers = [new(), new()];
    private readonly GameIcon[] signs = [new(), new()];
    private readonly ShootoutMarks kicks = new();
    private LiveScoresOutput? news;
    private double newsLeft;

    public ScoreBar(WatchedMatch match, bool compact)
    {
        this.match = match;
        double width = compact ? 640 : 840,
            height = compact ? 52 : 72,
            round = compact ? 84 : 112,
            between = compact ? 208 : 272;
        // As wide as the room between the scorers.
        tie.MaxWidth = between - 2 * Beside - Gap;
        (Width, HorizontalAlignment, VerticalAlignment) = (width, HorizontalAlignment.Center, VerticalAlignment.Top);
        (clock.FontSize, clock.LineHeight, clock.FontWeight, clock.LetterSpacing, clock.HorizontalAlignment) = (
            compact ? 21 : 28,
            compact ? 23 : 30,
            FontWeight.ExtraBold,
            -.5,
            HorizontalAlignment.Center
        );
        var sides = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*"),
            Height = height,
            Margin = new Thickness(0, compact ? 16 : 30, 0, 0),
            VerticalAlignment = VerticalAlignment.Top,
        };
        var names = new Grid
        {
            // Penalties and news from other matches are shown between the scorers.
            ColumnDefinitions = new ColumnDefinitions($"*,{between},*"),
            Margin = new Thickness(0, compact ? 72 : 110, 0, 0),
        };
        foreach (var side in KEY.teams)
        {
            sides.Children.Add(Side(side, compact, round));
            if (Game.instance != null && Looks.IsOwn(side == TeamID.HOME ? match.Home : match.Away))
                Children.Add(OwnSide(side, compact));
            var line = scorers[(int)side];
            line.Classes.AddRange(["small", "bold", "wrap"]);
            (line.TextAlignment, line.MaxLines) = (side == TeamID.HOME ? TextAlignment.Start : TextAlignment.End, 3);
            names.Children.Add(
                new Border
                {
                    Classes = { "overScene" },
                    Padding = new Thickness(Beside, 4),
                    HorizontalAlignment = side == TeamID.HOME ? HorizontalAlignment.Left : HorizontalAlignment.Right,
                    VerticalAlignment = VerticalAlignment.Top,
                    Child = line,
                    [Grid.ColumnProperty] = 2 * (int)side,
                }
            );
        }
        var middle = new Border
        {
            Width = round,
            Height = round,
            CornerRadius = new CornerRadius(round / 2),
            Background = Paint.Ink,
            BorderBrush = Paint.Chalk,
            BorderThickness = new Thickness(3),
            Margin = new Thickness(0, compact ? 0 : 10, 0, 0),
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Top,
            Child = new StackPanel
            {
                VerticalAlignment = VerticalAlignment.Center,
                Children =
                {
                    clock,
                    new Snug { Child = period, MaxWidth = round * .86 },
                },
            },
        };
        Children.AddRange([
            sides,
            names,
            middle,
            new Border
            {
                Classes = { "overScene" },
                Padding = new Thickness(Beside, 4),
                Margin = new Thickness(0, round + (compact ? 4 : 16), 0, 0),
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Top,
                Child = new StackPanel { Spacing = 4, Children = { tie, kicks } },
            },
        ]);
        Refresh();
    }

    /// <param name="hasRoom">Whether there is only the picture below the bar. False while a board that the user reads begins there.</param>
    public void Refresh(bool hasRoom = true)
    {
        var controller = match.Controller;
        (clock.Text, period.Text) = (controller.ClockText, Translation.GetText(controller.PeriodKey));
        tie.Text =
            News()
            ?? MatchNotice.Tie(controller)
            ?? (
                controller
                    is {
                        SpeedLevel: > 0,
                        timeScale: > 1.1f,
                        InFastMode: false,
                        IsInReplay: false,
                        HasFinishedMatch: false,
                        AreTeamsComingOut: false
                    }
                    ? Translation.GetText("menu-waitingForHighlight")
                    : ""
            );
        tie.IsVisible = tie.Text.Length > 0;
        kicks.Show(controller.ShootoutKicks);
        ((Control)tie.Parent!.Parent!).IsVisible = hasRoom && (tie.IsVisible || kicks.IsVisible);
        foreach (var side in KEY.teams)
        {
            goals[(int)side].Text = controller.matchStats.teams[(int)side].score.ToString(CultureInfo.InvariantCulture);
            Sign(side);
            var line = scorers[(int)side];
            line.Text = MatchStory.Scorers(controller, side);
            ((Control)line.Parent!).IsVisible = hasRoom && line.Text.Length > 0;
        }
    }

    /// <summary>Shows a sign for a side that is making substitutions, or will make some when play stops.</summary>
    private void Sign(TeamID side)
    {
        var controller = this.match.Controller;
        var match = controller.match;
        var sign = signs[(int)side];
        bool isChanging = cMatch.isSubState(match.Shown.engineState) && match.Shown.infoThen?.team == side;
        sign.IsVisible = !match.finished && (isChanging || !controller.AreTacticsOver && match.squads[(int)side].hasPendingInstructions());
        sign.Icon = isChanging ? "AccountSwitchOutline" : "ClockOutline";
        ToolTip.SetTip(sign, Translation.GetText(isChanging ? "match-changes" : "match-changes-wait"));
    }

    /// <summary>The latest goal in another match of the day; null once it has been shown long enough.</summary>
    private string? News()
    {
        if (match.Controller.LiveDay.Latest is { goalEvent: true } latest && latest != news)
            (news, newsLeft) = (latest, NewsTime);
        newsLeft -= Routines.Current.RealFrameTime;
        return news != null && newsLeft > 0 && !match.Controller.HasFinishedMatch
            ? $"{news.homeClubName} {new MatchScore(news.homeScore, news.awayScore)}\n{news.awayClubName}"
            : null;
    }

    /// <summary>
    /// Marks the user's side in the colour of his pages, since today's shirts may have another colour, or the opponent's may have this one.
    /// </summary>
    private static Border OwnSide(TeamID side, bool compact) =>
        new()
        {
            Classes = { "wash" },
            Height = compact ? 16 : 22,
            Margin = new Thickness(0, compact ? 0 : 8, 0, 0),
            Padding = new Thickness(10, 0),
            CornerRadius = new CornerRadius(4, 4, 0, 0),
            HorizontalAlignment = side == TeamID.HOME ? HorizontalAlignment.Left : HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Top,
            Child = new TextBlock
            {
                Classes = { "caption" },
                Text = Translation.GetText("match-own-side"),
                Foreground = Paint.Chalk,
                VerticalAlignment = VerticalAlignment.Center,
            },
        };

    private Border Side(TeamID side, bool compact, double round)
    {
        bool isHome = side == TeamID.HOME;
        var (club, paint) = isHome ? (match.Home, match.Colours.Home) : (match.Away, match.Colours.Away);
        var number = goals[(int)side];
        (number.FontSize, number.LineHeight, number.FontWeight, number.LetterSpacing, number.VerticalAlignment) = (
            compact ? 32 : 44,
            compact ? 34 : 48,
            FontWeight.ExtraBold,
            -1.3,
            VerticalAlignment.Center
        );
        DockPanel.SetDock(number, isHome ? Dock.Right : Dock.Left);
        var sign = signs[(int)side];
        (sign.Size, sign.VerticalAlignment) = (compact ? 18 : 24, VerticalAlignment.Center);
        DockPanel.SetDock(sign, isHome ? Dock.Right : Dock.Left);
        double size = compact ? 34 : 48;
        var badge = new Picture(club.Badge, size) { [DockPanel.DockProperty] = isHome ? Dock.Left : Dock.Right };
        // A long name is written in smaller letters.
        var name = new Viewbox
        {
            StretchDirection = StretchDirection.DownOnly,
            HorizontalAlignment = isHome ? HorizontalAlignment.Left : HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Center,
            Child = new TextBlock
            {
                Text = club.Name,
                FontSize = compact ? 16 : 20,
                FontWeight = FontWeight.Bold,
            },
        };
        var content = new DockPanel
        {
            HorizontalSpacing = compact ? 10 : 14,
            Margin = isHome ? new Thickness(16, 0, round / 2 + 12, 0) : new Thickness(round / 2 + 12, 0, 16, 0),
            Children = { badge, number, sign, name },
        };
        content.SetValue(TextBlock.ForegroundProperty, paint.On);
        return new Border
        {
            Background = paint.Fill,
            CornerRadius = isHome ? new CornerRadius(6, 0, 0, 6) : new CornerRadius(0, 6, 6, 0),
            Child = content,
            [Grid.ColumnProperty] = (int)side,
        };
    }
}
