using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>Recognises sideways swipes on a wheel or a trackpad, and reports when one is long enough to lead to the neighbour.</summary>
public sealed class Swipe
{
    /// <summary>How long a swipe must be, as a part of the width.</summary>
    private const double Part = .1;

    /// <summary>How many units of the page one notch of a wheel counts for.</summary>
    private const double Notch = 50;

    private double swiped;

    /// <returns>-1 for the neighbour on the left, 1 for the one on the right, and 0 while the swipe is too short.</returns>
    public int Move(PointerWheelEventArgs e, double width)
    {
        if (e.Handled || Math.Abs(e.Delta.X) <= Math.Abs(e.Delta.Y) || Stage.Current?.ModalController.IsModalDisplayed == true)
            return 0;
        e.Handled = true;
        double way = -e.Delta.X * Notch;
        // A swipe that changes its direction begins anew.
        swiped = swiped * way < 0 ? way : swiped + way;
        if (Math.Abs(swiped) <= width * Part)
            return 0;
        int side = Math.Sign(swiped);
        swiped = 0;
        return side;
    }
}
