using System.Globalization;

namespace Zor.Desktop;

/// <summary>The part of the numbers that a chart's value axis covers.</summary>
/// <param name="Origin">The value at the foot.</param>
public readonly record struct AxisScale(double Origin, double Span)
{
    private const double Lower = .95,
        Upper = 1.05;

    /// <summary>Kept free below the lowest point, or its mark would be cut.</summary>
    private const double Foot = .06;

    public double Top => Origin + Span;

    /// <summary>For lines: 0 always belongs to it.</summary>
    public static AxisScale OfLines(IEnumerable<double> values)
    {
        double least = 0,
            most = 0;
        foreach (double value in values)
            (least, most) = (Math.Min(least, value), Math.Max(most, value));
        double span = Math.Round(Upper * most - Lower * least);
        return new(Lower * least, Fitted(span));
    }

    /// <summary>For bars, from 0 to above the highest.</summary>
    public static AxisScale OfBars(IEnumerable<double> values) => new(0, Fitted(Math.Round(Upper * values.Append(0).Max())));

    /// <summary>The same scale with free room at the foot.</summary>
    public AxisScale WithFoot() => new(Origin - Span * Foot, Span * (1 + Foot));

    /// <summary>Where a value lies, from 0 at the foot to 1 at the top.</summary>
    public double Part(double value) => (value - Origin) / Span;

    /// <summary>Round values to write beside the axis, five at most, 0 among them where it is in view.</summary>
    public IEnumerable<double> Marks(int most = 5)
    {
        double rough = Span / most,
            unit = Math.Pow(10, Math.Floor(Math.Log10(rough)));
        // 2.5 is a round step only where it makes whole numbers.
        double step = unit * new[] { 1, 2, unit >= 10 ? 2.5 : 5, 5, 10 }.First(times => times * unit >= rough * .999);
        for (double mark = Math.Ceiling(Origin / step); mark * step <= Top + step * 1e-6; mark++)
            yield return mark * step;
    }

    /// <summary>Steps of 5, 50, 500 and so on, by how many digits the span has. Nothing but zeros still needs an axis.</summary>
    private static double Fitted(double span)
    {
        int digits = span.ToString("F0", CultureInfo.InvariantCulture).Length;
        double step = digits < 3 ? 5 : 50 * Math.Pow(10, digits - 3);
        return Math.Max(step, Math.Ceiling(span / step) * step);
    }
}
