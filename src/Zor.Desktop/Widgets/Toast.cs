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

    /// <summary>Seconds for which a message that stays still looks for buttons after something in the window has moved.</summary>
    private const float Settling = .5f;

    private readonly GameIcon mark = new() { Size = 22 };
    private readonly TextBlock text = new()
    {
        Classes = { "name" },
        TextWrapping = TextWrapping.Wrap,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private float showDuration,
        sinceChange;
    private bool isStop,
        isShownAnew;

    public Toast()
        : base(HorizontalAlignment.Center)
    {
        Node.SetId(this, "Toast");
        Node.SetId(text, "Text");
        MaxWidth = 720;
        DockPanel.SetDock(mark, Dock.Left);
        mark.Margin = new Thickness(0, 0, 12, 0);
        Child = new DockPanel { Children = { mark, text } };
        LayoutUpdated += (_, _) => FollowPage();
    }

    public bool toastShowing { get; private set; }

    public string Text => text.Text ?? "";

    /// <summary>
    /// Shows a message. If another one is shown already, the new one takes its place and stays as long as usual. While the other fades out,
    /// only the text changes, unless the message tells of a refusal or why the calendar has stopped: nobody could read it in that time.
    /// </summary>
    public void ShowToast(string toastText, ToastKind kind = ToastKind.News)
    {
        (showDuration, isStop, isShownAnew) = (Hold, kind == ToastKind.Stop, kind is ToastKind.Stop or ToastKind.Bad);
        Write(toastText, kind);
        if (toastShowing)
            Routines.Current.Wake();
        else
            Routines.Current.Start(ToastEffects());
    }

    /// <summary>Lets the message fade that says why the calendar has stopped. It stays until the user goes on.</summary>
    public void EndStop()
    {
        if (!isStop)
            return;
        (isStop, isShownAnew, showDuration) = (false, false, 0);
        Routines.Current.Wake();
    }

    /// <summary>Sets the text and the icon, whether or not the message is shown.</summary>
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

    /// <summary>Lets a message that stays make way again. The page often opens after it, and the window may get another size.</summary>
    private void FollowPage()
    {
        if (!isStop)
            return;
        sinceChange = 0;
        Routines.Current.Wake();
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
                // A message that stays until the user goes on asks for no frames while he only reads.
                yield return isStop && sinceChange > Settling ? Wait.Rest : Wait.NextFrame;
                MakeWay();
                sinceChange += Routines.Current.RealFrameTime;
                // The message stays while the pointer is on it, since the user is still reading.
                if (!IsPointerOver && !isStop)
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
