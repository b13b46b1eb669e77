using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>The free part of a page through which a 3D scene can be seen. Dragging in it turns the scene.</summary>
public abstract class TurnStage : Panel
{
    /// <summary>A movement up to this many units is a press, not a drag, since a hand is never quite still.</summary>
    private const double Slip = 4;

    private double? grabbed;
    private double pulled;

    protected TurnStage() => Background = Paint.None;

    /// <param name="pixels">How far the pointer was dragged to the right.</param>
    protected abstract void Turn(double pixels);

    /// <summary>Called when the user has pressed a place without dragging.</summary>
    protected virtual void Press(Point place) { }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        (grabbed, pulled) = (e.GetPosition(this).X, 0);
        e.Pointer.Capture(this);
    }

    protected override void OnPointerMoved(PointerEventArgs e)
    {
        base.OnPointerMoved(e);
        if (grabbed is not { } last)
            return;
        double now = e.GetPosition(this).X;
        grabbed = now;
        pulled += Math.Abs(now - last);
        Turn(now - last);
    }

    protected override void OnPointerReleased(PointerReleasedEventArgs e)
    {
        base.OnPointerReleased(e);
        bool isPress = grabbed != null && pulled < Slip;
        grabbed = null;
        e.Pointer.Capture(null);
        if (isPress)
            Press(e.GetPosition(this));
    }
}
