using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>One row of a table. Rows are used again for other items while the table scrolls.</summary>
public class TableRow<T> : Decorator where T : class
{
    private readonly IReadOnlyList<Column<T>> columns;

    public TableRow(ColumnLayout layout, IReadOnlyList<Column<T>> columns)
    {
        this.columns = columns;
        Cells = new TableLine(layout);
        foreach (var column in columns)
            Cells.Add(column.Make().Id(column.Id), column.Align);
        Child = Cells;
    }

    /// <summary>What the row shows.</summary>
    public T? Item { get; private set; }

    protected TableLine Cells { get; }

    /// <summary>Shows an item, or the same one with new figures.</summary>
    public virtual void Show(T item)
    {
        Item = item;
        for (int i = 0; i < columns.Count; i++)
            columns[i].Fill(Cells.Children[i], item);
    }

    protected override void OnDataContextChanged(EventArgs e)
    {
        base.OnDataContextChanged(e);
        if (DataContext is T item && item != Item)
            Show(item);
    }
}
