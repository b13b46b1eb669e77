using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>The free part of a page over the club's site: whoever drags in it turns the site, and the wheel brings it nearer.</summary>
public sealed class SiteStage : Panel
{
    private const double DegreesPerPixel = .25,
        KeyTurn = 12;

    private readonly Action<double> turn,
        approach;
    private double? grabbed;

    public SiteStage(Action<double> turn, Action<double> approach)
    {
        (this.turn, this.approach) = (turn, approach);
        Background = Paint.None;
        Focusable = true;
        Cursor = new Cursor(StandardCursorType.SizeWestEast);
    }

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
        grabbed = e.GetPosition(this).X;
        turn((grabbed.Value - last) * DegreesPerPixel);
    }

    protected override void OnPointerReleased(PointerReleasedEventArgs e)
    {
        base.OnPointerReleased(e);
        grabbed = null;
        e.Pointer.Capture(null);
    }

    protected override void OnPointerWheelChanged(PointerWheelEventArgs e)
    {
        base.OnPointerWheelChanged(e);
        approach(e.Delta.Y);
        e.Handled = true;
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        e.Handled = true;
        if (e.Key is Key.Left or Key.Right)
            turn(e.Key == Key.Left ? -KeyTurn : KeyTurn);
        else if (e.Key is Key.Up or Key.Down)
            approach(e.Key == Key.Up ? 1 : -1);
        else
            e.Handled = false;
    }
}
