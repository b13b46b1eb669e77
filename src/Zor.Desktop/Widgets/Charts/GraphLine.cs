using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>One line of a graph.</summary>
/// <param name="Points">From left to right.</param>
/// <param name="IsQuiet">Whether the line is thin and has no mark at its end, because it is only a background for the others.</param>
public sealed record GraphLine(
    string Name,
    IReadOnlyList<(double X, double Y)> Points,
    ISolidColorBrush? Colour = null,
    bool IsQuiet = false
)
{
    /// <summary>A line whose values have equal distances.</summary>
    public static GraphLine Of(string name, IEnumerable<double> values, ISolidColorBrush? colour = null) =>
        new(name, [.. values.Select((value, i) => ((double)i, value))], colour);
}
