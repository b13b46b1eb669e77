using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using ME;

namespace Zor.Desktop;

/// <summary>For developers: everything that the statistics have noted, the latest first, and where the ball or any man has been. Its words are not translated.</summary>
public sealed class EventsPanel : MatchPanel
{
    private readonly TextBlock events = new() { Classes = { "small", "wrap" } };
    private readonly AnalysisPitch heat = new();
    private readonly List<(string Name, Func<IEnumerable<v3d>> Places)> grids;
    private int chosen;

    public EventsPanel(WatchedMatch match, bool compact)
        : base(match, "match-developer", compact)
    {
        grids =
        [
            ("Ball", () => Controller.Events.BallPositions.Positions.Select(sample => sample.Position)),
            .. Controller.match.teams.SelectMany(team => team.playerCache.Keys.Order().Select(number => Grid(team.homeAway, number))),
        ];
        var whose = new ChoiceBox(
            "Where he was",
            [.. grids.Select(grid => (ChoiceView)grid.Name)],
            0,
            at =>
            {
                chosen = at;
                Refresh();
            }
        )
        {
            Width = double.NaN,
        };
        Add(
            new ScrollViewer
            {
                VerticalScrollBarVisibility = ScrollBarVisibility.Auto,
                Content = new StackPanel
                {
                    Spacing = 8,
                    Margin = new Thickness(16, 0, 16, 8),
                    Children =
                    {
                        whose,
                        new Panel
                        {
                            Height = Width * .6,
                            Children =
                            {
                                new PitchLines { Ground = Paint.TurfEdge, LineWidth = 1.5 },
                                heat,
                            },
                        },
                        events,
                    },
                },
            },
            fills: true
        );
        Refresh();
    }

    public override void Refresh()
    {
        events.Text = string.Join('\n', Controller.Events.AllEvents.Reverse().Select(Line));
        heat.Heat = HeatmapVisual.Draw(new HeatmapData(grids[chosen].Places()));
        heat.InvalidateVisual();
    }

    private (string, Func<IEnumerable<v3d>>) Grid(TeamID side, int number) =>
        (
            $"{side} {number}, {Controller.NameOf(side, number)}",
            () => Controller.Events.PlayerPositions.GetPositions(side, number)?.Positions ?? []
        );

    private string Line(Zor.World.MatchEvent happened) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{happened.Time:0.0} {happened.EventType}, {happened.Team} {Controller.NameOf(happened.Team, happened.PlayerOnBall)}"
        );
}
