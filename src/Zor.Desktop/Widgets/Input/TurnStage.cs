using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>The free part of a page through which a scene is seen: whoever drags in it turns what stands there.</summary>
public abstract class TurnStage : Panel
{
    private double? grabbed;

    protected TurnStage() => Background = Paint.None;

    /// <param name="pixels">How far it was dragged to the right.</param>
    protected abstract void Turn(double pixels);

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        grabbed = e.GetPosition(this).X;
        e.Pointer.Capture(this);
    }

    protected override void OnPointerMoved(PointerEventArgs e)
    {
        base.OnPointerMoved(e);
        if (grabbed is not { } last)
            return;
        double now = e.GetPosition(this).X;
        grabbed = now;
        Turn(now - last);
    }

    protected override void OnPointerReleased(PointerReleasedEventArgs e)
    {
        base.OnPointerReleased(e);
        grabbed = null;
        e.Pointer.Capture(null);
    }
}
