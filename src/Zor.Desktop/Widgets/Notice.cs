using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>A message at the bottom of the window, which goes after a moment and does not cover any button.</summary>
public abstract class Notice : Border
{
    /// <summary>The usual distance from the bottom of the window.</summary>
    public const double UsualFoot = 32;

    /// <summary>The distance from a button below the message, and the seconds between two searches for such buttons.</summary>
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

    /// <summary>The distance from the bottom of the window where no button is in the way.</summary>
    public double Foot
    {
        get => foot;
        set
        {
            if (foot != value)
                Stand(foot = value);
        }
    }

    /// <summary>
    /// Moves the message above buttons that it would cover. Must be called in each frame while it is shown, since the page below can
    /// change.
    /// </summary>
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
        // If the buttons fill the lower half, the message would be in the way everywhere, so it stays at the bottom.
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
