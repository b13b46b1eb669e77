using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using ME;

namespace Zor.Desktop;

/// <summary>The analysis of a match: what a side and each of its players have done, drawn on the pitch.</summary>
public sealed partial class AnalysisSheet : DockPanel
{
    private static readonly TextKey[] Pages =
    [
        "possession",
        "passes",
        "stats-tackle",
        "shots",
        "stats-dribble",
        "stats-ballPosition",
        "stats-playerPosition",
    ];

    private readonly WatchedMatch match;
    private readonly MatchEventManager events;
    private readonly bool compact;
    private readonly SideSwitch sides;
    private readonly AnalysisPitch marks = new();
    private readonly (ClubPaint Home, ClubPaint Away) colours;
    private readonly Panel pitch;
    private readonly DockPanel side;
    private readonly Viewbox one;
    private readonly Decorator grass = new(),
        picture = new();
    private readonly GameIcon arrow = new() { Size = 18, FlowDirection = FlowDirection.LeftToRight };
    private readonly StackPanel players = new() { Spacing = 2 };
    private readonly WrapPanel kinds = new()
    {
        ItemSpacing = 8,
        LineSpacing = 8,
        MinHeight = 32,
        Margin = new Thickness(0, 12, 0, 0),
    };
    private readonly AnalysisChoices choices;

    /// <param name="close">A button for a sheet that lies over something else.</param>
    /// <param name="colours">The colours of both sides on the page around the sheet. During a match those of the shirts are used.</param>
    public AnalysisSheet(WatchedMatch match, bool compact, Control? close = null, (ClubPaint, ClubPaint)? colours = null)
    {
        (this.match, this.compact, events, choices) = (match, compact, match.Controller.Events, match.Analysis);
        this.colours = colours ?? match.Colours;
        sides = new SideSwitch(match, ShowAll, choices.Side) { Margin = default };
        var tabs = new Tabs
        {
            Height = compact ? 40 : 48,
            ItemsSource = Pages.Select(key => Translation.GetText(key)).ToArray(),
            SelectedIndex = (int)choices.Page,
        }.Id("AnalysisPages");
        tabs.SelectionChanged += (_, _) =>
        {
            choices.Page = (OverviewMenuOptions)Math.Max(0, tabs.SelectedIndex);
            ShowAll();
        };
        var top = new DockPanel
        {
            Margin = new Thickness(0, 0, 0, compact ? 8 : 12),
            HorizontalSpacing = 16,
            Children = { tabs },
            [DockProperty] = Dock.Top,
        };
        if (close != null)
        {
            SetDock(close, Dock.Right);
            top.Children.Insert(0, close);
        }
        side = new DockPanel
        {
            Width = compact ? 236 : 300,
            Margin = new Thickness(compact ? 12 : 16, 0, 0, 0),
            [DockProperty] = Dock.Right,
        };
        SetDock(sides, Dock.Top);
        side.Children.AddRange([
            sides,
            new ScrollViewer
            {
                Margin = new Thickness(0, 12, 0, 0),
                VerticalScrollBarVisibility = ScrollBarVisibility.Auto,
                Content = players,
            },
        ]);
        SetDock(kinds, Dock.Bottom);
        pitch = new Panel { ClipToBounds = true, Children = { grass, marks, men } };
        one = new Viewbox { Child = pitch, Stretch = Stretch.Uniform };
        Children.AddRange([top, side, kinds, Direction(), picture]);
        Refresh();
    }

    private TeamID Side => sides.Side;

    private OverviewMenuOptions Page => choices.Page;

    private void ShowAll()
    {
        (choices.Side, choices.Event) = (Side, -1);
        Refresh();
    }

    private ClubPaint PaintOf(TeamID team) => team == TeamID.HOME ? colours.Home : colours.Away;

    private void Refresh()
    {
        (side.IsVisible, picture.Child) = (!ShowsBoth, ShowsBoth ? Both() : one);
        if (ShowsBoth)
        {
            arrow.Icon = Onwards;
            ListKinds([]);
            return;
        }
        var all = StatsOverview.MarksOf(events, Page, Side);
        if (all.Count > 0 && choices.BeginsWithOne())
        {
            int busiest = all.CountBy(mark => mark.player).MaxBy(man => man.Value).Key;
            choices.Hidden.UnionWith(events.GetEventData(Side).GetTeamPlayers.Where(man => man != busiest).Select(man => (Side, man)));
        }
        var shown = all.FindAll(mark => !choices.Hidden.Contains((Side, mark.player)));
        var drawn = shown.FindAll(mark => !choices.Off.Contains(mark.kind));
        if (choices.Event >= drawn.Count)
            choices.Event = -1;
        Frame(drawn);
        marks.Marks = choices.Event < 0 ? drawn : [drawn[choices.Event]];
        ShowMen(choices.Event < 0 ? null : drawn[choices.Event]);
        marks.Heat = Heat();
        marks.InvalidateVisual();
        ListKinds(shown);
        if (drawn.Count > 0)
            kinds.Children.Add(Steps(drawn));
        ListPlayers(all);
    }

    /// <summary>
    /// Chooses the part of the pitch to show. Shots are drawn in front of the goal at which they were taken; for everything else, the side
    /// plays from left to right.
    /// </summary>
    private void Frame(List<StatsMark> drawn)
    {
        var frame = Page == OverviewMenuOptions.Shot ? PitchFrame.Around(drawn) : default;
        if (frame.Goal == 0)
            frame = PitchFrame.Whole(Side);
        arrow.Icon = frame.Goal == 0 ? Onwards : "ArrowUp";
        if (grass.Child != null && frame == marks.Frame)
            return;
        marks.Frame = frame;
        (pitch.Width, pitch.Height) = frame.Size;
        grass.Child = frame.Grass();
    }

    private Bitmap? Heat() =>
        Page == OverviewMenuOptions.Players
            ? HeatOf(
                marks.Frame,
                events
                    .GetEventData(Side)
                    .GetTeamPlayers.Where(player => !choices.Hidden.Contains((Side, player)))
                    .SelectMany(player => events.PlayerPositions.GetPositions(Side, player)?.Positions ?? [])
            )
            : null;

    private static Bitmap HeatOf(PitchFrame frame, IEnumerable<v3d> places) =>
        HeatmapVisual.Draw(new HeatmapData(places.Select(frame.Turned)));
}
