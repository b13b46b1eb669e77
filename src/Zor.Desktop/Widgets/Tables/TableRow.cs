namespace Zor.Desktop;

/// <summary>One row of a table.</summary>
public class TableRow<T> : ItemView<T>
    where T : class
{
    private readonly IReadOnlyList<Column<T>> columns;

    public TableRow(ColumnLayout layout, IReadOnlyList<Column<T>> columns)
    {
        this.columns = columns;
        Cells = new TableLine(layout);
        foreach (var column in columns)
        {
            var cell = column.Make();
            if (!column.IsTransparent)
                cell.Id(column.Id);
            Cells.Add(cell, column.Align);
        }
        Child = Cells;
    }

    protected TableLine Cells { get; }

    /// <summary>Called when the widths of the columns have changed.</summary>
    public void Relayout() => Cells.InvalidateMeasure();

    protected override void Fill(T item)
    {
        for (int i = 0; i < columns.Count; i++)
            columns[i].Fill(Cells.Children[i], item);
    }
}
