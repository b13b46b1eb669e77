using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>Looks into the match: what a side and each of its players have done, drawn on the pitch.</summary>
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
    private readonly Panel ground = new(),
        pitch;
    private readonly Decorator grass = new();
    private readonly StackPanel players = new() { Spacing = 2 };
    private readonly WrapPanel kinds = new()
    {
        ItemSpacing = 8,
        LineSpacing = 8,
        MinHeight = 32,
        Margin = new Thickness(0, 12, 0, 0),
    };
    private readonly AnalysisChoices choices;

    /// <param name="close">For a sheet that lies over something else.</param>
    public AnalysisSheet(WatchedMatch match, bool compact, Control? close = null)
    {
        (this.match, this.compact, events, choices) = (match, compact, match.Controller.Events, match.Analysis);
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
        var side = new DockPanel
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
        pitch = new Panel { ClipToBounds = true, Children = { grass, ground, marks, men } };
        Children.AddRange([top, side, kinds, new Viewbox { Child = pitch, Stretch = Stretch.Uniform }]);
        Refresh();
    }

    private TeamID Side => sides.Side;

    private OverviewMenuOptions Page => choices.Page;

    private void ShowAll()
    {
        (choices.Side, choices.Event) = (Side, -1);
        Refresh();
    }

    private void Refresh()
    {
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
        ground.Children.Clear();
        if (Page == OverviewMenuOptions.Possession)
            ground.Children.Add(Thirds());
        ListKinds(shown);
        if (drawn.Count > 0)
            kinds.Children.Add(Steps(drawn));
        ListPlayers(all);
    }

    /// <summary>Shots are shown before the goal at which they were taken.</summary>
    private void Frame(List<StatsMark> drawn)
    {
        var frame = Page == OverviewMenuOptions.Shot ? PitchFrame.Around(drawn) : default;
        if (grass.Child != null && frame == marks.Frame)
            return;
        marks.Frame = frame;
        (pitch.Width, pitch.Height) = frame.Size;
        grass.Child = frame.Grass();
    }

    private IImage? Heat() =>
        Page switch
        {
            OverviewMenuOptions.Ball => HeatmapVisual.Draw(
                new HeatmapData(events.BallPositions.Positions.Select(sample => sample.Position))
            ),
            OverviewMenuOptions.Players => HeatmapVisual.Draw(
                new HeatmapData(
                    events
                        .GetEventData(Side)
                        .GetTeamPlayers.Where(player => !choices.Hidden.Contains((Side, player)))
                        .SelectMany(player => events.PlayerPositions.GetPositions(Side, player)?.Positions ?? [])
                )
            ),
            _ => null,
        };

    /// <summary>How much of the side's play was in each third of the pitch, from left to right.</summary>
    private UniformGrid Thirds()
    {
        float[] shares = events.GetPossessionData(Side);
        var paint = match.PaintOf(Side);
        var thirds = new UniformGrid { Rows = 1 };
        foreach (float share in shares)
        {
            // Before anything has happened there are no shares.
            float known = float.IsNaN(share) ? 0f : share;
            thirds.Children.Add(
                new Panel
                {
                    Children =
                    {
                        new Border { Background = paint.Fill, Opacity = .15 + .6 * known / 100 },
                        new TextBlock
                        {
                            Classes = { "display" },
                            Text = Written.Percent(known, "0"),
                            HorizontalAlignment = HorizontalAlignment.Center,
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                    },
                }
            );
        }
        return thirds;
    }
}
