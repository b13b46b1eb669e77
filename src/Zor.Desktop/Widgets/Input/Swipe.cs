using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>Recognises sideways swipes on a wheel or a trackpad, and reports when one is long enough to lead to the neighbour.</summary>
public sealed class Swipe
{
    /// <summary>How long a swipe must be, as a part of the width.</summary>
    private const double Part = .1;

    /// <summary>How many units of the page one notch of a wheel counts for.</summary>
    private const double Notch = 50;

    /// <summary>How many milliseconds without a move end a swipe.</summary>
    private const ulong Pause = 200;

    private double swiped;
    private ulong lastMove;
    private bool hasLed;

    /// <summary>How far the last moves went, on average: now, when the swipe was at its fastest, and at the slowest since.</summary>
    private double pace,
        fastest,
        slowest;

    /// <returns>-1 for the neighbour on the left, 1 for the one on the right, and 0 while the swipe is too short.</returns>
    public int Move(PointerWheelEventArgs e, double width)
    {
        if (e.Handled || Math.Abs(e.Delta.X) <= Math.Abs(e.Delta.Y) || Stage.Current?.ModalController.IsModalDisplayed == true)
            return 0;
        e.Handled = true;
        double way = -e.Delta.X * Notch;
        // A swipe that changes its direction begins anew.
        bool turns = swiped * way < 0;
        swiped = turns || hasLed ? way : swiped + way;
        // It leads to one neighbour, however long a trackpad lets it roll on.
        hasLed &= !HasPickedUp(Math.Abs(way)) && !turns && e.Timestamp - lastMove < Pause;
        lastMove = e.Timestamp;
        if (hasLed || Math.Abs(swiped) <= width * Part)
            return 0;
        hasLed = true;
        return Math.Sign(way);
    }

    /// <summary>Whether the hand has begun another swipe. One that only rolls on gets slower and slower.</summary>
    private bool HasPickedUp(double length)
    {
        const double Weight = .3,
            Change = 2;
        pace += (length - pace) * Weight;
        bool isNext = pace > slowest * Change && fastest > slowest * Change;
        (fastest, slowest) = isNext || pace > fastest ? (pace, pace) : (fastest, Math.Min(slowest, pace));
        return isNext;
    }
}
