using System.Globalization;

namespace Zor.Desktop;

/// <summary>The range of values on the axis of a chart.</summary>
/// <param name="Origin">The lowest value on the axis.</param>
public readonly record struct AxisScale(double Origin, double Span)
{
    private const double Lower = .95,
        Upper = 1.05;

    /// <summary>The free part below the lowest point, whose mark would be cut off otherwise.</summary>
    private const double Foot = .06;

    public double Top => Origin + Span;

    /// <summary>The scale for a line graph. It always includes 0.</summary>
    public static AxisScale OfLines(IEnumerable<double> values)
    {
        double least = 0,
            most = 0;
        foreach (double value in values)
            (least, most) = (Math.Min(least, value), Math.Max(most, value));
        double span = Math.Round(Upper * most - Lower * least);
        return new(Lower * least, Fitted(span));
    }

    /// <summary>The scale for a bar chart, from 0 to a little above the highest value.</summary>
    public static AxisScale OfBars(IEnumerable<double> values) => new(0, Fitted(Math.Round(Upper * values.Append(0).Max())));

    /// <summary>The same scale with some free room at the bottom.</summary>
    public AxisScale WithFoot() => new(Origin - Span * Foot, Span * (1 + Foot));

    /// <summary>The height of a value, from 0 at the bottom to 1 at the top.</summary>
    public double Part(double value) => (value - Origin) / Span;

    /// <summary>Round values to write beside the axis, usually five at most. 0 is one of them if the axis includes it.</summary>
    public IEnumerable<double> Marks(int most = 5)
    {
        double rough = Span / most,
            unit = Math.Pow(10, Math.Floor(Math.Log10(rough)));
        // A step of 2.5 is only used where it gives whole numbers.
        double step = unit * new[] { 1, 2, unit >= 10 ? 2.5 : 5, 5, 10 }.First(times => times * unit >= rough * .999);
        for (double mark = Math.Ceiling(Origin / step); mark * step <= Top + step * 1e-6; mark++)
            yield return mark * step;
    }

    /// <summary>
    /// Rounds a range up to a multiple of 5, 50, 500 and so on, which depends on its number of digits. Even if all values are 0, the axis
    /// needs a range.
    /// </summary>
    private static double Fitted(double span)
    {
        int digits = span.ToString("F0", CultureInfo.InvariantCulture).Length;
        double step = digits < 3 ? 5 : 50 * Math.Pow(10, digits - 3);
        return Math.Max(step, Math.Ceiling(span / step) * step);
    }
}
