using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>A short message at the foot of the window: fades in, is held for a moment and fades out.</summary>
public class Toast : Border
{
    /// <summary>Seconds that a message is held, and the seconds of each fade.</summary>
    public const float Hold = 2f,
        Speed = .25f;

    /// <summary>How far above the lower edge it stands where nothing else does.</summary>
    public const double UsualFoot = 32;

    /// <summary>Between it and a button below, and the seconds after which it looks again for one.</summary>
    private const double Gap = 12,
        Look = .2;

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
    {
        Classes.Add("toast");
        Node.SetId(this, "Toast");
        Node.SetId(text, "Text");
        HorizontalAlignment = HorizontalAlignment.Center;
        VerticalAlignment = VerticalAlignment.Bottom;
        Foot = UsualFoot;
        MaxWidth = 720;
        Opacity = 0;
        IsVisible = false;
        DockPanel.SetDock(mark, Dock.Left);
        mark.Margin = new Thickness(0, 0, 12, 0);
        Child = new DockPanel { Children = { mark, text } };
    }

    /// <summary>How far above the lower edge of the window it stands.</summary>
    public double Foot
    {
        get => Margin.Bottom;
        set => Margin = new Thickness(24, 0, 24, value);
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

    /// <summary>Stands above the buttons that it would cover, unless they fill the lower half of the window.</summary>
    private void MakeWay()
    {
        if (Parent is not Control room || TopLevel.GetTopLevel(this) is not { } window)
            return;
        var buttons = window
            .GetVisualDescendants()
            .OfType<Button>()
            .Where(button => button.IsEffectivelyVisible && !button.Classes.Contains("bare"))
            .Select(button => button.TransformToVisual(room) is { } way ? new Rect(button.Bounds.Size).TransformToAABB(way) : default)
            .ToList();
        double foot = UsualFoot;
        while (foot < room.Bounds.Height / 2)
        {
            var place = new Rect(Bounds.X, room.Bounds.Height - foot - Bounds.Height, Bounds.Width, Bounds.Height);
            var covered = buttons.FindAll(place.Intersects);
            if (covered.Count == 0)
            {
                Foot = foot;
                return;
            }
            foot = room.Bounds.Height - covered.Min(button => button.Top) + Gap;
        }
        Foot = UsualFoot;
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
            double looked = 0;
            while (showDuration > 0)
            {
                yield return Wait.NextFrame;
                // The page below may change meanwhile.
                if ((looked += Routines.Current.RealFrameTime) > Look)
                {
                    looked = 0;
                    MakeWay();
                }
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
