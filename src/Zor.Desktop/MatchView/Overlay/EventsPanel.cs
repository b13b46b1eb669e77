using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>
/// For developers: all events that the statistics have noted, shown one by one on the pitch, and where the ball or a player has been. The
/// texts are not translated.
/// </summary>
public sealed class EventsPanel : MatchPanel
{
    /// <summary>For how many seconds before and after an event the way of the ball is shown.</summary>
    private const float Trail = 4;

    private static readonly (string Name, Predicate<Zor.World.MatchEvent> Fits)[] kinds =
    [
        ("All events", _ => true),
        .. Enum.GetValues<ME.MatchEventType>()
            .Where(kind => kind != ME.MatchEventType.None)
            .Select(kind => ($"{kind}", (Predicate<Zor.World.MatchEvent>)(happened => happened.EventType == kind))),
        ("Own goal", happened => happened is ScoreEvent { OwnGoal: true }),
        ("Shot on target", happened => happened is ShotEvent { ShotOnTarget: true, ShotBlocked: false }),
        ("Shot off target", happened => happened is ShotEvent { ShotOnTarget: false, ShotBlocked: false }),
        ("Shot blocked", happened => happened is ShotEvent { ShotBlocked: true }),
    ];

    private static readonly TeamID[] sides = [TeamID.BOTH, TeamID.HOME, TeamID.AWAY];

    private readonly TextBlock events = new() { Classes = { "small", "wrap" } };
    private readonly TextBlock told = new() { Classes = { "small", "wrap" } };
    private readonly AnalysisPitch heat = new();
    private readonly PitchView pitch;
    private readonly List<(string Name, Func<IEnumerable<v3d>> Places)> grids;
    private int grid,
        kind,
        place = -1;
    private TeamID side = TeamID.BOTH;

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
                        Choice("Events", [.. kinds.Select(one => one.Name)], at => (kind, place) = (at, -1)),
                        Choice("Whose", [.. sides.Select(one => $"{one}")], at => (side, place) = (sides[at], -1)),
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
        [.. Controller.Events.AllEvents.Where(happened => kinds[kind].Fits(happened) && (side == TeamID.BOTH || happened.Team == side))];

    /// <summary>The event that is shown: the last one, until the user steps back.</summary>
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

    /// <summary>After the last event, the panel follows the match again.</summary>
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

    /// <summary>The places where an event happened, and where it began or ended.</summary>
    private static IEnumerable<(v3d Place, IBrush Colour)> PlacesOf(Zor.World.MatchEvent happened)
    {
        IEnumerable<v3d> first = happened is SmotherEvent smother
            ? [.. smother.SmotherdPrevRun, .. smother.SmotherdRun]
            : [happened.BallPosition];
        IEnumerable<v3d> others = happened switch
        {
            PassEvent pass => [pass.PositionPassedFrom],
            InterceptedPassEvent pass => [pass.PositionPassedFrom],
            CrossEvent cross => [cross.PasserPosition],
            ShotEvent shot => [shot.ShooterPosition],
            ScoreEvent goal => [goal.GetShotPosition],
            // A dribble that is still going on has no end yet.
            DribbleEvent { dribbleFinishTime: > 0 } dribble => [dribble.DribbleEndPosition],
            ClearanceEvent clearance => [clearance.GetBallAfterClearance],
            TackleEvent tackle => [tackle.Position],
            SmotherEvent { KeeperRun: var run } => run,
            _ => [],
        };
        return [.. first.Select(place => (place, Paint.Bib)), .. others.Select(place => (place, Paint.Info))];
    }

    private (string, Func<IEnumerable<v3d>>) Grid(TeamID side, int number) =>
        (
            $"{side} {number}, {Controller.NameOf(side, number)}",
            () => Controller.Events.PlayerPositions.GetPositions(side, number)?.Positions ?? []
        );

    private string Line(Zor.World.MatchEvent happened) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{happened.Time:0.0} {happened.EventType}, {happened.Team} {Controller.NameOf(happened.Team, happened.PlayerOnBall)}{Detail(happened)}"
        );

    private string Detail(Zor.World.MatchEvent happened) =>
        happened switch
        {
            ScoreEvent { OwnGoal: true } => ", own goal",
            PassEvent pass => $", {pass.PassType} from {Controller.NameOf(pass.Team, pass.PassedBall)}",
            CrossEvent cross => $", from {Controller.NameOf(cross.Team, cross.Passed)}",
            ShotEvent { ShotBlocked: true } => ", blocked",
            ShotEvent shot => shot.ShotOnTarget ? ", on target" : ", off target",
            InterceptedPassEvent pass => $", from {Controller.NameOf(pass.TeamIntercepted, pass.PlayerIntercepted)}",
            TackleEvent tackle => $", against {Controller.NameOf(tackle.GetTackledTeam, tackle.GetPlayerTackled)}",
            FailedTackle tackle => $", against {Controller.NameOf(tackle.GetFailedTeam, tackle.GetPlayerWhoFailed)}",
            SmotherEvent smother =>
                $", against {Controller.NameOf(cSoccerEngine.otherTeam(smother.Team), smother.GetPlayerSmotherd)} after {smother.LastEventType}",
            IncidentEvent foul => $", {foul.MyIncidentType} by {Controller.NameOf(foul.GetTeamOfCausingPlayer, foul.GetPlayerInWrong)}",
            _ => "",
        };
}
