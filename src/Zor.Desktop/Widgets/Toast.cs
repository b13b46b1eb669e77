using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A short message at the foot of the window: fades in, is held for a moment and fades out.</summary>
public class Toast : Notice
{
    /// <summary>Seconds that a message is held, and the seconds of each fade.</summary>
    public const float Hold = 2f,
        Speed = .25f;

    private readonly GameIcon mark = new() { Size = 22 };
    private readonly TextBlock text = new()
    {
        Classes = { "name" },
        TextWrapping = TextWrapping.Wrap,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private float showDuration;
    private bool isStop;

    public Toast()
        : base(HorizontalAlignment.Center)
    {
        Node.SetId(this, "Toast");
        Node.SetId(text, "Text");
        MaxWidth = 720;
        DockPanel.SetDock(mark, Dock.Left);
        mark.Margin = new Thickness(0, 0, 12, 0);
        Child = new DockPanel { Children = { mark, text } };
    }

    public bool toastShowing { get; private set; }

    public string Text => text.Text ?? "";

    /// <summary>Shows a message. One that comes while another is held takes its place and is held anew; during a fade-out only the words change.</summary>
    public void ShowToast(string toastText, ToastKind kind = ToastKind.News)
    {
        (showDuration, isStop) = (Hold, kind == ToastKind.Stop);
        Write(toastText, kind);
        if (!toastShowing)
            Routines.Current.Start(ToastEffects());
    }

    /// <summary>The user goes on: why the calendar has stopped was his to read until now.</summary>
    public void EndStop()
    {
        if (isStop)
            (isStop, showDuration) = (false, 0);
    }

    /// <summary>Writes words and mark, shown or not.</summary>
    public void Write(string toastText, ToastKind kind)
    {
        text.Text = toastText;
        (mark.Icon, mark.Foreground) = kind switch
        {
            ToastKind.Good => ("CheckCircle", Paint.Pos),
            ToastKind.Bad => ("AlertCircle", Paint.Neg),
            ToastKind.Stop => ("CalendarAlert", Paint.Info),
            _ => ("Information", Paint.Info),
        };
    }

    private IEnumerable<Wait> ToastEffects()
    {
        toastShowing = true;
        IsVisible = true;
        do
        {
            while (Opacity < 1)
            {
                yield return Wait.NextFrame;
                MakeWay();
                Opacity = Math.Min(1, Opacity + Routines.Current.RealFrameTime / Speed);
            }
            while (showDuration > 0)
            {
                yield return Wait.NextFrame;
                MakeWay();
                // Who points at it is still reading.
                if (!IsPointerOver && !isStop)
                    showDuration -= Routines.Current.RealFrameTime;
            }
            while (Opacity > 0 && !isStop)
            {
                yield return Wait.NextFrame;
                Opacity = Math.Max(0, Opacity - Routines.Current.RealFrameTime / Speed);
            }
            // The calendar has stopped anew while the last reason was fading.
        } while (isStop);
        IsVisible = false;
        toastShowing = false;
    }
}
