using System.Globalization;
using ME;

namespace Zor.Tools;

/// <summary>A figure of a match, both sides together, by which it is seen whether two clubs play the same sport as all others.</summary>
/// <param name="Least">Where the average of most pairs lies.</param>
/// <param name="Lowest">Where the average of every pair lies.</param>
public sealed record PairFigure(
    string Name,
    double Least,
    double Most,
    double Lowest,
    double Highest,
    string Format,
    Func<MatchReport, double> Of
)
{
    public double Mean(IReadOnlyCollection<MatchReport> matches) => matches.Average(Of);

    public bool IsOutside(IReadOnlyCollection<MatchReport> matches) => Mean(matches) is var mean && (mean < Least || mean > Most);

    public bool IsFarOutside(IReadOnlyCollection<MatchReport> matches) => Mean(matches) is var mean && (mean < Lowest || mean > Highest);

    /// <summary>By how much pairs differ in truth: the standard deviation of their averages, without what chance adds to it.</summary>
    public double Scatter(IReadOnlyCollection<IReadOnlyCollection<MatchReport>> pairs)
    {
        double chance = pairs.Average(matches => Variance([.. matches.Select(Of)]) / matches.Count);
        return Math.Sqrt(Math.Max(Variance([.. pairs.Select(Mean)]) - chance, 0));
    }

    public string Text(double value) => value.ToString(Format, CultureInfo.InvariantCulture);

    /// <summary>The average, with a mark if it lies outside.</summary>
    public string Marked(IReadOnlyCollection<MatchReport> matches) => Text(Mean(matches)) + (IsOutside(matches) ? "!" : "");

    private static double Variance(double[] values)
    {
        double mean = values.Average();
        return values.Sum(value => (value - mean) * (value - mean)) / Math.Max(values.Length - 1, 1);
    }
}
