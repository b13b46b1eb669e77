using System.Globalization;
using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// A long table of plain text for developers. It can be filtered by words, copied, and sorted by a press on a heading; a second press
/// reverses the order.
/// </summary>
public sealed class DataSheet : DockPanel
{
    private const double Gap = 12;

    /// <summary>Sorts numbers by their value and puts them before all words.</summary>
    private static readonly Comparer<string> comparer = Comparer<string>.Create(
        (one, other) =>
            (Worth(one), Worth(other)) switch
            {
                ({ } first, { } second) => first.CompareTo(second),
                (null, null) => string.Compare(one, other, StringComparison.CurrentCulture),
                (null, _) => 1,
                _ => -1,
            }
    );

    private readonly RowList<string[]> list;
    private readonly TextBox filter = new() { Width = 240, PlaceholderText = "Only rows with" };
    private readonly double[] widths;
    private IReadOnlyList<string[]> rows = [];
    private int? ordered;
    private bool isDescending;

    /// <param name="columns">The headings with their widths; a width of 0 takes the room that is left.</param>
    public DataSheet(params (string Heading, double Width)[] columns)
    {
        widths = [.. columns.Select(column => column.Width)];
        list = new RowList<string[]>(() => new Row(widths)) { Roomy = 36 };
        filter.TextChanged += (_, _) => Fill();
        list.SelectionChanged += (_, _) =>
        {
            if (list.SelectedItem is string[] row)
                Chosen?.Invoke(row);
        };
        var copy = Pose.Button("Copy", () => string.Join('\n', Shown.Select(row => string.Join('\t', row))).CopyToClipboard());
        var bar = Pose.Row(Gap, filter, copy);
        bar.Margin = new Thickness(0, 0, 0, 8);
        var heading = Cells(widths);
        foreach (var (at, cell) in heading.Children.Index())
        {
            ((RichText)cell).Text = $"<b>{columns[at].Heading}</b>";
            cell.PointerPressed += (_, _) => Order(at);
        }
        heading.Margin = new Thickness(12, 4);
        SetDock(bar, Dock.Top);
        SetDock(heading, Dock.Top);
        Children.AddRange([bar, heading, list]);
    }

    /// <summary>Raised when the user presses a row.</summary>
    public event Action<string[]>? Chosen;

    public IReadOnlyList<string[]> Rows
    {
        set
        {
            rows = value;
            Fill();
        }
    }

    private IEnumerable<string[]> Shown
    {
        get
        {
            var shown = filter.Text is { Length: > 0 } words
                ? rows.Where(row => Array.Exists(row, cell => cell.Contains(words, StringComparison.OrdinalIgnoreCase)))
                : rows;
            return ordered is not { } column ? shown
                : isDescending ? shown.OrderByDescending(row => row[column], comparer)
                : shown.OrderBy(row => row[column], comparer);
        }
    }

    /// <summary>A sheet with a single column.</summary>
    public static DataSheet OfLines(string heading, IEnumerable<string> lines) =>
        new((heading, 0)) { Rows = [.. lines.DefaultIfEmpty("None").Select(line => new[] { line })] };

    private void Order(int column)
    {
        (isDescending, ordered) = (ordered == column && !isDescending, column);
        Fill();
    }

    private static double? Worth(string text) => double.TryParse(text, CultureInfo.InvariantCulture, out double worth) ? worth : null;

    private void Fill() => list.ItemsSource = Shown.ToList();

    private static Grid Cells(double[] widths)
    {
        var grid = new Grid { ColumnSpacing = Gap };
        foreach (var (at, width) in widths.Index())
        {
            grid.ColumnDefinitions.Add(
                width == 0 ? new ColumnDefinition(1, GridUnitType.Star) : new ColumnDefinition(width, GridUnitType.Pixel)
            );
            var cell = new RichText { VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center };
            Grid.SetColumn(cell, at);
            grid.Children.Add(cell);
        }
        return grid;
    }

    private sealed class Row : ItemView<string[]>
    {
        public Row(double[] widths) => Child = Cells(widths);

        protected override void Fill(string[] item)
        {
            foreach (var (cell, text) in ((Grid)Child!).Children.Zip(item))
                ((RichText)cell).Text = text;
        }
    }
}
