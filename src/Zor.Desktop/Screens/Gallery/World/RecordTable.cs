/*
 * Lists records under a row of headings; the headings and the rows are built by the same Line
 * method, so their columns line up. The constructor fixes the columns and Show fills the list. A
 * press, Open and openFirst all work through the list's selection, whose change invokes the
 * callback.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Records in rows under headings; a press on a row opens it.</summary>
public sealed class RecordTable<T> : DockPanel
    where T : class
{
    private readonly RecordColumn<T>[] columns;
    private readonly ListBox rows;

    public RecordTable(IEnumerable<RecordColumn<T>> columns, bool compact, Action<T>? open = null)
    {
        // Set before the first call to Line, which reads this field. A column with InCompact false
        // is dropped only when the table is compact.
        this.columns = columns.Where(column => column.InCompact || !compact).ToArray();
        rows = new ListBox { Classes = { "table", "dense" }, ItemTemplate = new FuncDataTemplate<T>((record, _) => record == null ? null : Line(column => column.Cell(record))) };
        // A cleared selection is no T and opens nothing. Choosing the row that is already selected
        // raises no change, so it does not open again.
        rows.SelectionChanged += (_, _) =>
        {
            if (rows.SelectedItem is T record)
                open?.Invoke(record);
        };
        var heading = Line(column => Pose.Text(Caption.Of(column.Title), "caption"));
        heading.Height = 32;
        heading.Margin = new Thickness(16, 0);
        SetDock(heading, Dock.Top);
        Children.Add(heading);
        Children.Add(rows);
    }

    public void Show(IEnumerable<T> records, bool openFirst = false)
    {
        var list = records.ToList();
        rows.ItemsSource = list;
        if (openFirst && list.Count > 0)
            rows.SelectedIndex = 0;
    }

    public void Open(T record) => rows.SelectedItem = record;

    private Grid Line(Func<RecordColumn<T>, Control> cell)
    {
        var line = new Grid { ColumnSpacing = 14 };
        for (int i = 0; i < columns.Length; i++)
        {
            // A width of 0 becomes one star share, so two such columns split the remaining space
            // equally.
            line.ColumnDefinitions.Add(columns[i].Width == 0 ? new ColumnDefinition(1, GridUnitType.Star) : new ColumnDefinition(columns[i].Width, GridUnitType.Pixel));
            var control = cell(columns[i]);
            control.HorizontalAlignment = columns[i].Side;
            control.VerticalAlignment = VerticalAlignment.Center;
            Grid.SetColumn(control, i);
            line.Children.Add(control);
        }
        return line;
    }
}
