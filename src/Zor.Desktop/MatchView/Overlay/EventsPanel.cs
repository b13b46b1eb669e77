using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>For developers: everything that the statistics have noted, event by event on the pitch, and where the ball or any man has been. Its words are not translated.</summary>
public sealed class EventsPanel : MatchPanel
{
    /// <summary>How long before and after an event the ball is followed, in seconds.</summary>
    private const float Trail = 4;

    private static readonly ME.MatchEventType[] kinds =
    [
        .. Enum.GetValues<ME.MatchEventType>().Where(kind => kind != ME.MatchEventType.None),
    ];

    private readonly TextBlock events = new() { Classes = { "small", "wrap" } };
    private readonly TextBlock told = new() { Classes = { "small", "wrap" } };
    private readonly AnalysisPitch heat = new();
    private readonly PitchView pitch;
    private readonly List<(string Name, Func<IEnumerable<v3d>> Places)> grids;
    private int grid,
        kind,
        place = -1;

    public EventsPanel(WatchedMatch match, bool compact)
        : base(match, "match-developer", compact)
    {
        grids =
        [
            ("Ball", () => Controller.Events.BallPositions.Positions.Select(sample => sample.Position)),
            .. Controller.match.teams.SelectMany(team => team.playerCache.Keys.Order().Select(number => Grid(team.homeAway, number))),
        ];
        pitch = new PitchView { Height = Width * .7, Picture = Draw };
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
                        Choice("Events", [.. kinds.Select(one => $"{one}").Prepend("All events")], at => (kind, place) = (at, -1)),
                        Pose.Row(8, Pose.Button("Before", () => Step(-1), "small"), Pose.Button("After", () => Step(1), "small")),
                        told,
                        pitch,
                        Choice("Where he was", [.. grids.Select(one => one.Name)], at => grid = at),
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

    private List<Zor.World.MatchEvent> Chosen =>
        [.. Controller.Events.AllEvents.Where(happened => kind == 0 || happened.EventType == kinds[kind - 1])];

    /// <summary>The last one, until somebody steps back.</summary>
    private Zor.World.MatchEvent? Shown =>
        Chosen is { Count: > 0 } all ? all[place < 0 ? all.Count - 1 : Math.Min(place, all.Count - 1)] : null;

    public override void Refresh()
    {
        var all = Chosen;
        events.Text = string.Join('\n', all.AsEnumerable().Reverse().Select(Line));
        told.Text = Shown is { } shown ? $"{all.IndexOf(shown) + 1} of {all.Count}: {Line(shown)}" : "None yet";
        heat.Heat = HeatmapVisual.Draw(new HeatmapData(grids[grid].Places()));
        heat.InvalidateVisual();
        pitch.InvalidateVisual();
    }

    private ChoiceBox Choice(string name, string[] choices, Action<int> choose) =>
        new(
            name,
            [.. choices.Select(choice => (ChoiceView)choice)],
            0,
            at =>
            {
                choose(at);
                Refresh();
            }
        )
        {
            Width = double.NaN,
        };

    /// <summary>After the last one the panel follows the match again.</summary>
    private void Step(int way)
    {
        int count = Chosen.Count;
        place = (place < 0 ? count - 1 : place) + way;
        place = place >= count ? -1 : Math.Max(place, 0);
        Refresh();
    }

    private void Draw(PitchCanvas canvas)
    {
        if (Shown is not { } shown)
            return;
        foreach (var (side, number, at) in shown.Men)
            canvas.Dot(at, Match.PaintOf(side).Fill, side == shown.Team && number == shown.PlayerOnBall ? 6 : 4);
        var trail = Controller
            .Events.BallPositions.Positions.Where(sample => MathF.Abs(sample.time - shown.Time) <= Trail)
            .ToLookup(sample => sample.time <= shown.Time, sample => sample.Position);
        canvas.Path([.. trail[true], shown.GetCorrectPosition(shown.BallPosition)], Paint.Info, 1.5, dashed: true);
        canvas.Path([shown.GetCorrectPosition(shown.BallPosition), .. trail[false]], Paint.Bib, 1.5, dashed: true);
        foreach (var (at, colour) in PlacesOf(shown))
            canvas.Target(shown.GetCorrectPosition(at), colour);
    }

    /// <summary>Where it happened, and where it began or ended.</summary>
    private static IEnumerable<(v3d Place, IBrush Colour)> PlacesOf(Zor.World.MatchEvent happened)
    {
        yield return (happened.BallPosition, Paint.Bib);
        v3d? other = happened switch
        {
            PassEvent pass => pass.PositionPassedFrom,
            CrossEvent cross => cross.PasserPosition,
            ShotEvent shot => shot.ShooterPosition,
            ScoreEvent goal => goal.GetShotPosition,
            DribbleEvent dribble => dribble.DribbleEndPosition,
            ClearanceEvent clearance => clearance.GetBallAfterClearance,
            TackleEvent tackle => tackle.Position,
            _ => null,
        };
        if (other is { } place)
            yield return (place, Paint.Info);
    }

    private (string, Func<IEnumerable<v3d>>) Grid(TeamID side, int number) =>
        (
            $"{side} {number}, {Controller.NameOf(side, number)}",
            () => Controller.Events.PlayerPositions.GetPositions(side, number)?.Positions ?? []
        );

    private string Line(Zor.World.MatchEvent happened) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{happened.Time:0.0} {happened.EventType}{(happened is ScoreEvent { OwnGoal: true } ? ", own goal" : "")}, {happened.Team} {Controller.NameOf(happened.Team, happened.PlayerOnBall)}"
        );
}
