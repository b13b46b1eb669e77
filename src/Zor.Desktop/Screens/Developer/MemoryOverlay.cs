using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>For developers: how long a frame takes and how much memory the program, over whatever page is open.</summary>
public sealed class MemoryOverlay : Border
{
    private static MemoryOverlay? shown;

    private readonly TextBlock figures = Pose.Text("", "small");

    private MemoryOverlay()
    {
        Classes.Add("overScene");
        (IsHitTestVisible, Padding, Margin, Child) = (false, new Thickness(10, 4), new Thickness(8), figures);
        (HorizontalAlignment, VerticalAlignment) = (HorizontalAlignment.Left, VerticalAlignment.Bottom);
    }

    public static bool IsShown
    {
        get => shown != null;
        set
        {
            if (value == IsShown || Stage.Current is not { } stage)
                return;
            if (shown != null)
                stage.Toasts.Children.Remove(shown);
            shown = value ? new MemoryOverlay() : null;
            if (shown != null)
                stage.Toasts.Children.Add(shown);
        }
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Routines.Current.Start(Read(), this);
    }

    private IEnumerable<Wait> Read()
    {
        while (true)
        {
            figures.Text =
                string.Create(CultureInfo.InvariantCulture, $"Frame Time: {Routines.Current.RealFrameTime * 1000:F1} ms\n")
                + $"{MemoryValueConversion.ToPrettySize(Environment.WorkingSet)}, of which objects "
                + $"{MemoryValueConversion.ToPrettySize(GC.GetTotalMemory(false))} and pictures {MemoryValueConversion.ToPrettySize(Pictures.Memory)}";
            yield return Wait.RealSeconds(1);
        }
    }
}
