using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>One line of a graph.</summary>
/// <param name="Points">From left to right.</param>
/// <param name="IsQuiet">Thin and without a mark at its end, for what only stands behind the others.</param>
public sealed record GraphLine(
    string Name,
    IReadOnlyList<(double X, double Y)> Points,
    ISolidColorBrush? Colour = null,
    bool IsQuiet = false
)
{
    /// <summary>Values at even distances.</summary>
    public static GraphLine Of(string name, IEnumerable<double> values, ISolidColorBrush? colour = null) =>
        new(name, [.. values.Select((value, i) => ((double)i, value))], colour);
}
