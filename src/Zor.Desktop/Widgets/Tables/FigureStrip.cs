using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A few figures side by side, each over its name.</summary>
public sealed class FigureStrip : Grid
{
    /// <param name="size">The class of the figures.</param>
    public FigureStrip(IReadOnlyList<Fact> figures, string size = "heading")
    {
        ColumnSpacing = 12;
        foreach (var (column, figure) in figures.Index())
        {
            // The last ends at the edge, as wide as it is.
            ColumnDefinitions.Add(
                new ColumnDefinition(column < figures.Count - 1 ? new GridLength(1, GridUnitType.Star) : GridLength.Auto)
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
