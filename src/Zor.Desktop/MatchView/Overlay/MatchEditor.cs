using System.Globalization;
using System.Numerics;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using ME;

namespace Zor.Desktop;

/// <summary>
/// For developers: the paused match under a camera that can be dragged over the pitch. A press chooses the place for the next action. The
/// texts are not translated.
/// </summary>
public sealed class MatchEditor : Panel
{
    private const float Angle = 40,
        Lowest = 4,
        Highest = 90,
        Zoom = .88f,
        /// <summary>How many metres the camera is behind the place that it looks at, for each metre of its height.</summary>
        Lean = .8f,
        Drag = 5;

    /// <summary>The panels beside the pitch, each with its name and the way to make it for the running match.</summary>
    private static readonly (string Name, Func<WatchedMatch, MatchPanel> Make)[] Pages =
    [
        ("Rules", match => new DebugPanel(match, compact: true)),
        ("Decisions", match => new DecisionPanel(match, compact: true)),
        ("Events", match => new EventsPanel(match, compact: true)),
    ];

    private readonly SeController controller;
    private readonly StadiumMatchScene scene;
    private readonly Decorator page = new() { MaxHeight = 520 };
    private readonly TextBlock place = Pose.Text("Drag, wheel, or press for a place", "t2");
    private Vector3 target;
    private float height = 40;
    private v3d? chosen;
    private (Point At, Vector3 Target, bool Moved)? held;

    public MatchEditor(WatchedMatch match, StadiumMatchScene scene, Action close)
    {
        (controller, this.scene) = (match.Controller, scene);
        Background = Paint.None;
        // The label keeps its width, so that the buttons beside it don't move.
        (place.Width, place.VerticalAlignment) = (240, VerticalAlignment.Center);
        target = controller.match.ball.getPositionAbs(controller.time).ToScene() with { Y = 0 };
        Children.Add(
            new Border
            {
                Classes = { "overScene" },
                Padding = new Thickness(16),
                Margin = new Thickness(16),
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Bottom,
                Child = Pose.Row(
                    12,
                    place,
                    Pose.Button("Kick the ball there", () => Order(at => controller.debug.orderedKick = at)),
                    Pose.Button("Send the man on the ball there", () => Order(Lead)),
                    Pose.Button("Let everybody play", () => (controller.debug.debugStandstill, controller.debug.refTarget) = (false, null)),
                    Pose.Button("Close", close, "primary").Id("CloseEditor")
                ),
            }
        );
        Children.Add(
            new StackPanel
            {
                Spacing = 8,
                Margin = new Thickness(16),
                HorizontalAlignment = HorizontalAlignment.Left,
                VerticalAlignment = VerticalAlignment.Top,
                Children = { Pose.Row(8, [.. Pages.Select(one => Pose.Button(one.Name, () => Turn(one.Make(match))))]), page },
            }
        );
        scene.Edit(Camera);
    }

    private void Turn(MatchPanel to)
    {
        page.Child = to;
        to.Refresh();
    }

    private Camera Camera => new(target + new Vector3(0, height, -height * Lean), target, Angle);

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        held = (e.GetPosition(this), target, false);
        e.Handled = true;
    }

    protected override void OnPointerMoved(PointerEventArgs e)
    {
        base.OnPointerMoved(e);
        if (held is not { } start)
            return;
        var way = e.GetPosition(this) - start.At;
        if (!start.Moved && Math.Abs(way.X) + Math.Abs(way.Y) < Drag)
            return;
        held = start with { Moved = true };
        // The place under the pointer stays roughly under it.
        float metre = 2 * height * MathF.Sqrt(1 + Lean * Lean) * MathF.Tan(Angle * MathF.PI / 360) / (float)Bounds.Height;
        target = new(
            Math.Clamp(start.Target.X - (float)way.X * metre, -60, 60),
            0,
            Math.Clamp(start.Target.Z + (float)way.Y * metre * 1.3f, -50, 50)
        );
        scene.Edit(Camera);
    }

    protected override void OnPointerReleased(PointerReleasedEventArgs e)
    {
        base.OnPointerReleased(e);
        if (held is { Moved: false, At: var at })
            Choose(at);
        held = null;
    }

    protected override void OnPointerWheelChanged(PointerWheelEventArgs e)
    {
        base.OnPointerWheelChanged(e);
        height = Math.Clamp(height * MathF.Pow(Zoom, (float)e.Delta.Y), Lowest, Highest);
        scene.Edit(Camera);
        e.Handled = true;
    }

    private void Choose(Point at)
    {
        if (
            Camera.GroundAt((float)(at.X / Bounds.Width), (float)(at.Y / Bounds.Height), (float)(Bounds.Width / Bounds.Height))
            is not { } ground
        )
            return;
        chosen = new v3d(ground.X, -ground.Z);
        place.Text = string.Create(CultureInfo.InvariantCulture, $"{ground.X:0.0}, {-ground.Z:0.0}");
        scene.Circle(ground);
    }

    private void Order(Action<v3d> order)
    {
        if (chosen is { } at)
            order(at);
    }

    private void Lead(v3d at)
    {
        var (match, debug) = (controller.match, controller.debug);
        if (match.Shown.teamInPlay is TeamID.HOME or TeamID.AWAY)
            (debug.debugStandstill, debug.taggedPlayer, debug.refTarget) = (
                true,
                match.teams[(int)match.Shown.teamInPlay].playerCache.GetValueOrDefault(match.Shown.playerOnBall),
                at
            );
    }
}
