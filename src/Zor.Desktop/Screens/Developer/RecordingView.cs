using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using ME;

namespace Zor.Desktop;

/// <summary>Shows a recorded part of a match from above. It plays by itself or follows a slider.</summary>
public sealed class RecordingView : DockPanel
{
    private readonly MatchRecording recording;
    private readonly PitchView pitch = new();
    private readonly Slider time;
    private bool isRunning = true;

    public RecordingView(MatchRecording recording)
    {
        this.recording = recording;
        time = new Slider { Minimum = recording.Start, Maximum = recording.End };
        time.ValueChanged += (_, _) => pitch.InvalidateVisual();
        pitch.Picture = Draw;
        var bar = new DockPanel { HorizontalSpacing = 12, Margin = new Thickness(0, 8, 0, 0) };
        bar.Children.Add(Pose.Button("Hold, or go on", () => isRunning = !isRunning));
        bar.Children.Add(time);
        SetDock(bar, Dock.Bottom);
        Children.AddRange([bar, pitch]);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Routines.Current.Start(Run(), this);
    }

    private IEnumerable<Wait> Run()
    {
        while (true)
        {
            yield return Wait.NextFrame;
            if (isRunning)
                time.Value = time.Value >= recording.End ? recording.Start : time.Value + Routines.Current.RealFrameTime;
        }
    }

    private void Draw(PitchCanvas canvas)
    {
        float now = (float)time.Value;
        var state = recording.At(now);
        foreach (var man in state.Men)
            canvas.Man(
                man.Line.PositionAt(now),
                man.Line.AngleAt(now - state.Header.Time),
                man.Number.ToString(CultureInfo.InvariantCulture),
                man.Side == TeamID.HOME ? Paint.Gold : Paint.Info,
                Paint.Ink
            );
        foreach (var official in state.Referees)
            canvas.Dot(official.PositionAt(now), Paint.Ink, 6);
        canvas.Ball(state.BallAt(now));
    }
}
