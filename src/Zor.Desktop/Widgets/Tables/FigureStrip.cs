using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A few figures side by side, each with its name below.</summary>
public sealed class FigureStrip : Grid
{
    /// <summary>Names of more letters than this have more room than the others.</summary>
    private const double UsualName = 8;

    /// <param name="size">The style class for the size of the figures.</param>
    public FigureStrip(IReadOnlyList<Fact> figures, string size = "heading")
    {
        ColumnSpacing = 12;
        foreach (var (column, figure) in figures.Index())
        {
            // The last column is only as wide as its content, so that it ends at the edge.
            ColumnDefinitions.Add(
                new ColumnDefinition(
                    column < figures.Count - 1
                        ? new GridLength(Math.Max(1, figure.Title.Length / UsualName), GridUnitType.Star)
                        : GridLength.Auto
                )
            );
            Children.Add(
                new StackPanel
                {
                    Children = { Pose.Label(figure.Value, size), Pose.Label(figure.Title, "caption", "t3") },
                    [ColumnProperty] = column,
                }
            );
        }
    }
}
