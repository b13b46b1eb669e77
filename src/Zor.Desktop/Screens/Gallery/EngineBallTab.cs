using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using ME;

namespace Zor.Desktop;

/// <summary>Kicks the ball and shows where it goes.</summary>
public sealed class EngineBallTab : EngineTab
{
    /// <summary>The speed that each metre of dragging gives the ball, and the highest speed.</summary>
    private const float SpeedOfDrag = 1.2f;
    private const float MostSpeed = 40f;
    private const double Step = 1 / 30.0;
    private const int Trails = 9;

    private readonly Practice practice = new();
    private readonly List<v3d[]> trails = [];
    private readonly StackPanel touches = new() { Spacing = 6 };
    private readonly TextBlock speedNow = Pose.Text("", "xl"),
        heightNow = Pose.Text("", "t2");

    private v3d spot = new(30f, 6f);
    private v3d? aim;
    private double angle = 12;

    public EngineBallTab()
        : base(
            new PitchView { Ground = new Rect(-59, -50, 118, 96), ShowBoards = true },
            new MomentChart
            {
                Caption = "Metres high, the bar dashed",
                Mark = 2.44,
                Top = 4,
            }
        )
    {
        Build(
            Pose.Column(0, speedNow, heightNow),
            Pose.Text("Drag from the ball to kick it; the longer, the harder. A click elsewhere puts it there.", "small", "t2", "wrap"),
            Setting("Height of the kick", "°", 0, 60, angle, value => angle = value),
            touches
        );
        Pitch.PointerPressed += OnPressed;
        Pitch.PointerMoved += OnMoved;
        Pitch.PointerReleased += OnReleased;
        ShowFan();
    }

    /// <summary>
    /// Shows several kicks at once: along the ground, into the net, onto frame and roof, over the goal and off the boards.
    /// </summary>
    private void ShowFan()
    {
        (float y, float speed, double up)[] kicks =
        [
            (-20f, 22f, 25),
            (-13f, 30f, 4),
            (3.66f, 30f, 0),
            (0f, 23f, 22),
            (1f, 18f, 28),
            (-2f, 27f, 20),
            (18f, 31f, 8),
            (-3f, 26f, 9),
        ];
        foreach (var (y, speed, up) in kicks)
        {
            angle = up;
            Kick(v3d.normScale(new v3d(52f, y) - spot, speed));
        }
        angle = 12;
        Moment = 1.1;
        IsPlaying = false;
    }

    protected override void Draw(PitchCanvas canvas)
    {
        for (int i = 0; i < trails.Count; i++)
        {
            bool last = i == trails.Count - 1;
            using var faint = canvas.Context.PushOpacity(last ? 1 : .45);
            canvas.Path(trails[i], last ? Paint.Bib : Paint.Chalk, last ? 2.5 : 1.5);
        }
        if (trails.Count > 0)
        {
            // The dashed line is the ball's path on the ground. The further the flight is from it, the higher the ball.
            using var faint = canvas.Context.PushOpacity(.5);
            canvas.Path([.. trails[^1].Select(v3d.flattenZ)], Paint.Ink, 2, dashed: true);
        }
        foreach (var touch in practice.Touches)
            canvas.Dot(touch.pos, Paint.Bib, 3.5);
        if (
            practice.Touches.Where(touch => touch.kind != BallTouchKind.Ground && touch.time <= Moment).LastOrDefault() is
            { time: > 0 } latest
        )
            canvas.Sign(latest.pos, NameOf(latest.kind), new Vector(0, -24));
        if (aim is { } to)
            canvas.Path([spot, to], Paint.Bib, 3, dashed: true);
        canvas.Ball(aim == null ? practice.Ball.getPositionAbs((float)Moment) : spot);
    }

    protected override void Tell()
    {
        v3d vel = aim is { } to ? VelocityTo(to) : practice.Ball.getVelocityAbs((float)Moment);
        float height = aim == null ? practice.Ball.getPositionAbs((float)Moment).vz : 0f;
        speedNow.Text = $"{v3d.length(vel):0.0} m/s";
        heightNow.Text = aim == null ? $"{height:0.0} m high, {Moment:0.0} s after the kick" : "Let go to kick";
    }

    private void OnPressed(object? sender, PointerPressedEventArgs e)
    {
        v3d place = Pitch.PlaceAt(e.GetPosition(Pitch)),
            ball = practice.Ball.getPositionAbs((float)Moment);
        IsPlaying = false;
        spot = v3d.distXY(place, ball) < 2.5f ? v3d.flattenZ(ball) : place;
        aim = spot;
        e.Pointer.Capture(Pitch);
        Refresh();
    }

    private void OnMoved(object? sender, PointerEventArgs e)
    {
        if (aim == null)
            return;
        aim = Pitch.PlaceAt(e.GetPosition(Pitch));
        Refresh();
    }

    private void OnReleased(object? sender, PointerReleasedEventArgs e)
    {
        if (aim is not { } to)
            return;
        aim = null;
        Kick(v3d.distXY(to, spot) < 1f ? default : VelocityTo(to));
        Play();
    }

    private v3d VelocityTo(v3d to) => v3d.normScale(to - spot, MathF.Min(v3d.distXY(to, spot) * SpeedOfDrag, MostSpeed));

    private void Kick(v3d along)
    {
        float up = (float)(angle * Math.PI / 180);
        practice.Kick(spot, v3d.rotateZ(along, up), 0f);
        Length = Math.Min(12, RestTime() + .5);
        var trail = Enumerable.Range(0, (int)(Length / Step) + 1).Select(i => practice.Ball.getPositionAbs((float)(i * Step))).ToArray();
        if (trails.Count == Trails)
            trails.RemoveAt(0);
        trails.Add(trail);
        Chart.Show([.. trail.Select(pos => (double)pos.vz)], Length);
        touches.Children.Clear();
        foreach (var touch in practice.Touches.Where(touch => touch.time <= Length).Take(6))
            touches.Children.Add(new Panel { Children = { Pose.Text(NameOf(touch.kind)), Right($"{touch.time:0.00} s") } });
    }

    private double RestTime()
    {
        float time = 0f;
        while (time < 12 && v3d.length(practice.Ball.getVelocityAbs(time)) > .3f)
            time += .1f;
        return time;
    }

    private static TextBlock Right(string text)
    {
        var block = Pose.Text(text, "t2");
        block.HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Right;
        return block;
    }

    private static string NameOf(BallTouchKind kind) =>
        kind switch
        {
            BallTouchKind.Bar => "Crossbar",
            BallTouchKind.Line => "Out of play",
            BallTouchKind.Roof => "Roof of the net",
            BallTouchKind.Wall => "Boards",
            _ => kind.ToString(),
        };
}
