using System.Reflection;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using ME;

namespace Zor.Desktop;

/// <summary>For developers: what the engine does in the running match, and switches for its rules. The texts are not translated.</summary>
public sealed class DebugPanel : MatchPanel
{
    private static readonly float[] Paces = [0, .25f, .5f, 1, 2, 4];

    private readonly TextBlock watched = new() { Classes = { "small", "wrap" } };

    /// <param name="edit">Opens the match under a free camera; null where there is one already.</param>
    public DebugPanel(WatchedMatch match, bool compact, Action? edit = null)
        : base(match, "match-developer", compact)
    {
        var debug = Controller.debug;
        var rows = new StackPanel
        {
            Spacing = 6,
            Margin = new Thickness(16, 0, 16, 8),
            Children =
            {
                new NextMoments(match.Controller),
                Record(),
                Orders(),
                new StepBar(
                    "Pace",
                    [.. Paces.Select(pace => $"{pace}×")],
                    Array.IndexOf(Paces, debug.debugGameSpeed),
                    chosen => debug.debugGameSpeed = Paces[chosen]
                ),
                new StepBar(
                    "Where the camera keeps the ball",
                    ["hidden", "shown"],
                    match.ShowsSafeZone ? 1 : 0,
                    shown => match.ShowsSafeZone = shown == 1
                ),
                Choice("Fouls by the home side", debug.debugForceFouls[0], wanted => debug.debugForceFouls[0] = wanted),
                Choice("Fouls by the visitors", debug.debugForceFouls[1], wanted => debug.debugForceFouls[1] = wanted),
                Choice("Injuries", debug.debugForceInjuries, wanted => debug.debugForceInjuries = wanted),
                new StepBar(
                    "Restarts below are for",
                    ["home side", "visitors"],
                    (int)debug.debugSpotSide,
                    side => debug.debugSpotSide = (TeamID)side
                ),
                Restarts(),
            },
        };
        if (edit != null)
            rows.Children.Insert(0, Pose.Button("Match editor", edit, "small").Id("MatchEditor"));
        foreach (var field in typeof(DebugSwitches).GetFields().Where(field => field.FieldType == typeof(bool)))
            rows.Children.Add(Turn(field));
        var memory = new MemorySheet { MaxHeight = 380 };
        rows.Children.AddRange([watched, .. memory.Buttons, memory]);
        Add(new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows }, fills: true);
        Refresh();
    }

    public override void Refresh()
    {
        var state = Controller.match.Shown;
        var ball = Controller.match.ball.getPositionAbs(Controller.time);
        watched.Text = string.Create(
            System.Globalization.CultureInfo.InvariantCulture,
            $"""
            Time {Controller.time:0.0}, made to {Controller.match.time:0.0}, {Controller.timeScale:0}×
            State {state.prevEngineState} → {state.engineState} → {state.nextEngineState}
            Action {state.prevAction} → {state.action}
            On the ball {EnumPrecompute.TeamID_ToString(state.teamInPlay)} {state.playerOnBall}, next {EnumPrecompute.TeamID_ToString(
                state.nextTeamInPlay
            )} {state.nextPlayerOnBall}
            Keepers {string.Join(" and ", Controller.match.teams.Select(KeeperOf))}
            Ball {ball.vx:0.0} {ball.vy:0.0} {ball.vz:0.0}
            Events {Controller.Events.AllEvents.Count}
            Now {Tell(state.infoThen)}
            Next {Tell(state.nextEngineStateInfo)}
            {string.Join('\n', Moving())}
            """
        );
    }

    private static string KeeperOf(cTeam team) =>
        EnumPrecompute.playerAction_ToString(team.teamPos.GetValueOrDefault(1)?.playerActions.Current(0f) ?? playerAction.NONE);

    /// <summary>The names and values of a record, without the empty ones.</summary>
    private static string Tell(StateInfo? info) =>
        info == null
            ? "null"
            : string.Join(
                ", ",
                typeof(StateInfo)
                    .GetProperties()
                    .Select(entry => (entry.Name, Value: entry.GetValue(info)))
                    .Where(entry => entry.Value != null)
                    .Select(entry => $"{entry.Name} {entry.Value}")
            );

    /// <summary>The animations of players at this moment, by the players' numbers.</summary>
    private IEnumerable<string> Moving() =>
        from team in Controller.match.teams
        from player in team.players.Values
        from entry in player.animationList
        where entry.time <= Controller.time && Controller.time < entry.time + (entry.clipData?.Duration ?? 1)
        select string.Create(
            System.Globalization.CultureInfo.InvariantCulture,
            $"{team.homeAway} {player.playerNum}: {entry.animationID} since {entry.time:0.0}"
        );

    private static StepBar Choice<T>(string name, T now, Action<T> set)
        where T : struct, Enum =>
        new(name, Enum.GetNames<T>(), Array.IndexOf(Enum.GetValues<T>(), now), chosen => set(Enum.GetValues<T>()[chosen]));

    private WrapPanel Restarts()
    {
        var buttons = new WrapPanel();
        foreach (var spot in Enum.GetValues<DebugSpot>())
        {
            var button = Pose.Button($"{spot}", () => Controller.debug.debugSpot = spot, "small");
            button.Margin = new Thickness(0, 0, 6, 6);
            buttons.Children.Add(button);
        }
        return buttons;
    }

    /// <summary>
    /// A small pitch for orders. A press with the left button sends the next kick there. With the right button, the player on the ball goes
    /// there while all others stand still.
    /// </summary>
    private PitchLines Orders()
    {
        var pitch = new PitchLines
        {
            Ground = Paint.TurfEdge,
            LineWidth = 1.5,
            Height = Width * .6,
            IsHitTestVisible = true,
        };
        ToolTip.SetTip(pitch, "Left: the next kick goes here. Right: the man on the ball goes here, and nobody else moves.");
        pitch.PointerPressed += (_, e) =>
        {
            var at = e.GetPosition(pitch);
            var place = new v3d(
                (float)((at.X / pitch.Bounds.Width - .5) * cSoccerEngine.pitchLength),
                (float)((at.Y / pitch.Bounds.Height - .5) * cSoccerEngine.pitchWidth)
            );
            var (match, debug) = (Controller.match, Controller.debug);
            if (e.GetCurrentPoint(pitch).Properties.IsRightButtonPressed)
                (debug.debugStandstill, debug.taggedPlayer, debug.refTarget) = (
                    true,
                    match.teams[(int)match.Shown.teamInPlay].playerCache[match.Shown.playerOnBall],
                    place
                );
            else
                debug.orderedKick = place;
            e.Handled = true;
        };
        return pitch;
    }

    /// <summary>The first press begins to record the match and the pictures of its camera, the next one stores the recording.</summary>
    private Button Record()
    {
        var record = Pose.Button(Match.Recording == null ? "Record" : "Store the recording");
        record.OnPress(() =>
        {
            if (Match.Recording == null)
                MatchRecordings.Begin(Match);
            else
                MatchRecordings.Keep(Match);
            record.Content = Match.Recording == null ? "Record" : "Store the recording";
        });
        return record;
    }

    private DockPanel Turn(FieldInfo field)
    {
        var debug = Controller.debug;
        var turn = new Switch { IsChecked = (bool)field.GetValue(debug)!, [DockPanel.DockProperty] = Dock.Right };
        AutomationProperties.SetName(turn, field.Name);
        turn.IsCheckedChanged += (_, _) => field.SetValue(debug, turn.IsChecked == true);
        var name = Pose.Text(field.Name["debug".Length..], "small", "t2");
        name.VerticalAlignment = VerticalAlignment.Center;
        return new DockPanel { Children = { turn, name } };
    }
}
