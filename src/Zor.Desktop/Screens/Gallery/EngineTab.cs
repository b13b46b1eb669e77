using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A tab of the engine's page: the pitch, controls beside it, and a moment that plays on or is chosen.</summary>
public abstract class EngineTab : DockPanel
{
    private double speed = 1;

    protected EngineTab(PitchView pitch, MomentChart chart)
    {
        Pitch = pitch;
        Chart = chart;
        chart.MinHeight = 64;
        chart.Margin = new Thickness(0, 16);
        pitch.Picture = Draw;
        chart.Chosen += moment =>
        {
            IsPlaying = false;
            Moment = moment;
        };
    }

    protected PitchView Pitch { get; }

    protected MomentChart Chart { get; }

    protected bool IsPlaying { get; set; }

    /// <summary>How long the shown flight, run or match is, in seconds.</summary>
    protected double Length { get; set; }

    /// <summary>The moment that is shown, in seconds from the start.</summary>
    protected double Moment
    {
        get => Chart.Moment;
        set
        {
            Chart.Moment = value;
            Refresh();
        }
    }

    protected abstract void Draw(PitchCanvas canvas);

    /// <summary>Writes the figures of the shown moment beside the pitch.</summary>
    protected abstract void Tell();

    protected void Refresh()
    {
        Pitch.InvalidateVisual();
        Tell();
    }

    protected void Build(params Control[] side)
    {
        var pace = new Tabs
        {
            Classes = { "segments" },
            Items =
            {
                new Tab { Content = "¼×" },
                new Tab { Content = "½×" },
                new Tab { Content = "1×" },
            },
            SelectedIndex = 2,
        };
        pace.SelectionChanged += (_, _) => speed = 1.0 / (1 << (2 - pace.SelectedIndex));
        var play = Pose.Button("Play again", () => Play(), "primary");
        var column = Pose.Column(16, side);
        var controls = Pose.Row(12, play, pace);
        SetDock(column, Dock.Top);
        SetDock(controls, Dock.Bottom);
        var panel = new Border
        {
            Classes = { "panel", "padded" },
            Margin = new Thickness(16, 0, 0, 0),
            Child = new DockPanel { Children = { column, controls, Chart } },
        };
        panel.Bind(WidthProperty, this.GetObservable(Stage.CompactProperty, compact => compact ? 300.0 : 400.0));
        SetDock(panel, Dock.Right);
        Children.Add(panel);
        Children.Add(Pitch);
    }

    protected void Play()
    {
        Moment = 0;
        IsPlaying = true;
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Routines.Current.Start(Run(), this);
    }

    /// <summary>A slider under its name, with its value at the right.</summary>
    protected static Control Setting(string name, string unit, double least, double most, double value, Action<double> set)
    {
        var shown = Pose.Text($"{value:0} {unit}", "bold");
        shown.HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Right;
        var slider = new Slider
        {
            Minimum = least,
            Maximum = most,
            Value = value,
        };
        slider.ValueChanged += (_, e) =>
        {
            shown.Text = $"{e.NewValue:0} {unit}";
            set(e.NewValue);
        };
        return Pose.Column(6, new Panel { Children = { Pose.Text(name, "t2"), shown } }, slider);
    }

    private IEnumerable<Wait> Run()
    {
        while (true)
        {
            yield return Wait.NextFrame;
            if (!IsPlaying)
                continue;
            Moment = Math.Min(Length, Moment + Routines.Current.FrameTime * speed);
            IsPlaying = Moment < Length;
        }
    }
}
