using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>Tells sideways moves of a wheel or a trackpad from scrolling, and when one has gone far enough to mean the neighbour.</summary>
public sealed class Swipe
{
    /// <summary>How far of the width a move must go.</summary>
    private const double Part = .1;

    /// <summary>One notch of a wheel, in units of the page.</summary>
    private const double Notch = 50;

    private double swiped;

    /// <returns>-1 for the neighbour on the left, 1 for the one on the right, 0 for neither yet.</returns>
    public int Move(PointerWheelEventArgs e, double width)
    {
        if (e.Handled || Math.Abs(e.Delta.X) <= Math.Abs(e.Delta.Y) || Stage.Current?.ModalController.IsModalDisplayed == true)
            return 0;
        e.Handled = true;
        double way = -e.Delta.X * Notch;
        // Whoever turns round begins anew.
        swiped = swiped * way < 0 ? way : swiped + way;
        if (Math.Abs(swiped) <= width * Part)
            return 0;
        int side = Math.Sign(swiped);
        swiped = 0;
        return side;
    }
}
