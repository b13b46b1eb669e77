using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A short message at the bottom of the window. It fades in, stays for a moment and fades out.</summary>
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
    private bool isShownAnew;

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

    public ToastKind Kind { get; private set; }

    /// <summary>
    /// Shows a message. If another one is shown already, the new one takes its place and stays as long as usual. While the other fades out,
    /// only the text changes, unless the message tells of a refusal or why the calendar has stopped: nobody could read it in that time.
    /// </summary>
    public void ShowToast(string toastText, ToastKind kind = ToastKind.News)
    {
        (showDuration, isShownAnew) = (Hold, kind is ToastKind.Stop or ToastKind.Bad);
        Write(toastText, kind);
        if (!toastShowing)
            Routines.Current.Start(ToastEffects());
    }

    /// <summary>Sets the text and the icon, whether or not the message is shown.</summary>
    public void Write(string toastText, ToastKind kind)
    {
        text.Text = toastText;
        Kind = kind;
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
                // The message stays while the pointer is on it, since the user is still reading.
                if (!IsPointerOver)
                    showDuration -= Routines.Current.RealFrameTime;
            }
            isShownAnew = false;
            while (Opacity > 0 && !isShownAnew)
            {
                yield return Wait.NextFrame;
                Opacity = Math.Max(0, Opacity - Routines.Current.RealFrameTime / Speed);
            }
        } while (isShownAnew);
        IsVisible = false;
        toastShowing = false;
    }
}
