using Avalonia.Controls;
using Avalonia.Input;
using ME;

namespace Zor.Desktop;

/// <summary>Sends a man about the pitch and shows how he gets there.</summary>
public sealed class EngineRunsTab : EngineTab
{
    private const double Step = 1 / 30.0;

    private readonly Practice practice = new();
    private readonly Tabs way = new()
    {
        Classes = { "segments" },
        Items =
        {
            new Tab { Content = "Top speed" },
            new Tab { Content = "Arrival time" },
        },
        SelectedIndex = 0,
    };
    private readonly TextBlock speedNow = Pose.Text("", "xl"),
        leftNow = Pose.Text("", "t2");

    private v3d[] path = [];
    private v3d target;
    private float start;
    private double topSpeed = 8;
    private double arrival = 6;

    public EngineRunsTab()
        : base(new PitchView(), new MomentChart { Caption = "Metres a second", Top = 9 })
    {
        var speed = Setting("Top speed", "m/s", 1, 9, topSpeed, value => topSpeed = value);
        var time = Setting("He is there after", "s", 1, 20, arrival, value => arrival = value);
        time.IsVisible = false;
        way.SelectionChanged += (_, _) => (speed.IsVisible, time.IsVisible) = (way.SelectedIndex == 0, way.SelectedIndex == 1);
        Build(
            Pose.Column(0, speedNow, leftNow),
            Pose.Text("Click on the pitch to send him there, also while he runs. Try the far side of a net.", "small", "t2", "wrap"),
            way,
            speed,
            time
        );
        Pitch.PointerPressed += (_, e) => Send(Pitch.PlaceAt(e.GetPosition(Pitch)));

        practice.Man.newRun.Reset(new(28f, -10f), 0f);
        Send(new(55.5f, 1f));
        IsPlaying = false;
        Moment = 4;
    }

    protected override void Draw(PitchCanvas canvas)
    {
        canvas.Path(path, Paint.Bib, 2.5, dashed: true);
        for (int second = 1; second * 30 < path.Length; second++)
            canvas.Dot(path[second * 30], Paint.Bib, 3.5);
        canvas.Target(target, Paint.Bib);
        float now = start + (float)Moment;
        canvas.Man(practice.Man.newRun.positionAbs(now), practice.Man.HeadingAt(now), "9", Paint.Club, Paint.ClubOn);
    }

    protected override void Tell()
    {
        float now = start + (float)Moment;
        speedNow.Text = $"{v3d.length(practice.Man.newRun.velocityAbs(now)):0.0} m/s";
        double left = practice.Man.Arrival - now;
        leftNow.Text = left > 0 ? $"There in {left:0.0} s" : "There";
    }

    private void Send(v3d place)
    {
        target = place;
        start += (float)Moment;
        if (way.SelectedIndex == 0)
            practice.Man.SendTo(place, (float)topSpeed, start);
        else
            practice.Man.SendToBeThere(place, (float)arrival, start);
        Length = practice.Man.Arrival - start + .5;
        int steps = (int)(Length / Step) + 1;
        path = Enumerable.Range(0, steps).Select(i => practice.Man.newRun.positionAbs(start + (float)(i * Step))).ToArray();
        Chart.Show(
            [.. Enumerable.Range(0, steps).Select(i => (double)v3d.length(practice.Man.newRun.velocityAbs(start + (float)(i * Step))))],
            Length
        );
        Play();
    }
}
