using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>The free part of a page over the club's site. Dragging turns the site, and the mouse wheel zooms.</summary>
public sealed class SiteStage : TurnStage
{
    private const double DegreesPerPixel = .25,
        KeyTurn = 12;

    private readonly Action<double> turn,
        approach;
    private readonly Action<Control, Point> press;

    public SiteStage(Action<double> turn, Action<double> approach, Action<Control, Point> press)
    {
        (this.turn, this.approach, this.press) = (turn, approach, press);
        Focusable = true;
        Cursor = new Cursor(StandardCursorType.SizeWestEast);
    }

    protected override void Turn(double pixels) => turn(pixels * DegreesPerPixel);

    protected override void Press(Point place) => press(this, place);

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
