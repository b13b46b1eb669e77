/*
 * Draws a row of small bars, coloured by whether each step is reached, next or still open.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Shows how many steps something has reached. The next step can be marked.</summary>
public sealed class LevelPips : Control
{
    private const double Gap = 3;

    public int Steps { get; init; } = 10;

    public int Reached { get; init; }

    public bool MarksNext { get; init; }

    public double PipWidth { get; init; } = 9;

    /// <summary>
    /// The last pip has no gap after it: 10 steps of 9 with gaps of 3 take 10 * 12 - 3 = 117.
    /// </summary>
    protected override Size MeasureOverride(Size availableSize) => new(Steps * (PipWidth + Gap) - Gap, 5);

    public override void Render(DrawingContext context)
    {
        for (int step = 0; step < Steps; step++)
        {
            // Steps count from 0, so with 3 reached, pips 0 to 2 are filled and pip 3 is the next
            // one.
            var colour =
                step < Reached ? Paint.ClubLine
                : step == Reached && MarksNext ? Paint.Pos
                : (IBrush)Paint.Hollow;
            context.DrawRectangle(colour, null, new Rect(step * (PipWidth + Gap), (Bounds.Height - 5) / 2, PipWidth, 5), 2, 2);
        }
    }
}
