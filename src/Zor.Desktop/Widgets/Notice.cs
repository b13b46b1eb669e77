using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>Something that is said at the foot of the window for a moment, and covers no button meanwhile.</summary>
public abstract class Notice : Border
{
    /// <summary>How far above the lower edge it stands on most pages.</summary>
    public const double UsualFoot = 32;

    /// <summary>Between it and a button below, and the seconds after which it looks again for one.</summary>
    private const double Gap = 12,
        Look = .2;

    private double foot = UsualFoot;
    private double untilLook;

    protected Notice(HorizontalAlignment side)
    {
        Classes.Add("toast");
        HorizontalAlignment = side;
        VerticalAlignment = VerticalAlignment.Bottom;
        Stand(UsualFoot);
        Opacity = 0;
        IsVisible = false;
    }

    /// <summary>How far above the lower edge of the window it stands where no button is.</summary>
    public double Foot
    {
        get => foot;
        set
        {
            if (foot != value)
                Stand(foot = value);
        }
    }

    /// <summary>To be called in each frame while it is shown, since the page below may change.</summary>
    protected void MakeWay()
    {
        untilLook -= Routines.Current.RealFrameTime;
        if (untilLook > 0 || Bounds.Height == 0 || Parent is not Control room || TopLevel.GetTopLevel(this) is not { } window)
            return;
        untilLook = Look;
        var buttons = window
            .GetVisualDescendants()
            .OfType<Button>()
            .Where(button => button.IsEffectivelyVisible && !button.Classes.Contains("bare"))
            .Select(button => button.TransformToVisual(room) is { } way ? new Rect(button.Bounds.Size).TransformToAABB(way) : default)
            .ToList();
        // Where buttons fill the lower half, it would be in the way everywhere.
        for (double free = foot; free < room.Bounds.Height / 2; )
        {
            var place = new Rect(Bounds.X, room.Bounds.Height - free - Bounds.Height, Bounds.Width, Bounds.Height);
            var covered = buttons.FindAll(place.Intersects);
            if (covered.Count == 0)
            {
                Stand(free);
                return;
            }
            free = room.Bounds.Height - covered.Min(button => button.Top) + Gap;
        }
        Stand(foot);
    }

    private void Stand(double above) => Margin = new Thickness(24, 0, 24, above);
}
