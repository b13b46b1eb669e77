using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// A table whose headings sort its rows. Only the rows in view exist, some columns are left out in narrow windows, and an empty table says
/// what is missing.
/// </summary>
public class Table<T> : Table
    where T : class
{
    /// <summary>The space at the left and the right of the rows.</summary>
    private const double Edge = 16;

    private readonly IReadOnlyList<Column<T>> columns;
    private readonly ColumnLayout layout;
    private readonly TableLine headings;
    private readonly RowList<T> list;

    /// <summary>All values by which the rows can be sorted, each with its column.</summary>
    private readonly List<(int Column, Func<T, IComparable?> Key, TableHeading? Heading)> keys = [];

    /// <summary>The last entry decides. Those before it are kept so that equal rows come back in the same order.</summary>
    private readonly List<(int Column, int Direction)> sorting = [];
    private List<T> order = [];
    private bool reordering;

    /// <summary>Whether the rows are in an order that the user has chosen.</summary>
    private bool isSortedByUser;

    public Table(IReadOnlyList<Column<T>> columns)
    {
        this.columns = columns;
        layout = new ColumnLayout(columns.Select(column => (WidthOf(column), column.Priority, column.IsFixed)))
        {
            AfterFigures = Enumerable.Range(2, Math.Max(0, columns.Count - 2)).Where(FollowsFigures).ToHashSet(),
        };
        // The headings lie above the rows, so that the focus ring of a heading is not covered by the first row.
        headings = new TableLine(layout)
        {
            Height = 36,
            Margin = new Thickness(Edge, 0),
            ZIndex = 1,
        };
        for (int i = 0; i < columns.Count; i++)
            headings.Children.Add(MakeHeading(i));
        SetDock(headings, Dock.Top);
        list = new RowList<T>(() => MakeRow(layout, this.columns)) { ItemsPanel = new FuncTemplate<Panel?>(() => new RowPanel()) };
        list.SelectionChanged += (_, _) =>
        {
            if (!reordering)
                Chosen?.Invoke(Selected);
        };
        list.DoubleTapped += (_, _) => Open();
        list.AddHandler(KeyDownEvent, OnListKey, RoutingStrategies.Tunnel);
        list.AddHandler(PointerPressedEvent, KeepChoice, RoutingStrategies.Tunnel);
        Children.Add(headings);
        Children.Add(new Panel { Children = { list, NoData } });
        NoData.Title = Translation.GetText("nothing-to-show");
        Refill();
    }

    private static double WidthOf(Column<T> column)
    {
        double width = column.Width;
        foreach (string text in column.Longest())
        {
            var words = new TextBlock { Text = text, FontSize = 14 };
            words.Measure(Size.Infinity);
            width = Math.Max(width, words.DesiredSize.Width);
        }
        return width;
    }

    private bool FollowsFigures(int column) =>
        columns[column].Align == HorizontalAlignment.Left && columns[column - 1] is { IsFixed: false, Align: HorizontalAlignment.Right };

    /// <summary>The items of the rows in their present order.</summary>
    public IReadOnlyList<T> Order => order;

    /// <summary>
    /// The item that is chosen when some rows are about to be removed: the next one that stays, or else the one before them.
    /// </summary>
    public T? HeirOf(Func<T, bool> leaves, Func<T, bool> stays) =>
        order.FindIndex(row => leaves(row)) is >= 0 and var place
            ? order.Skip(place).Concat(order.Take(place).Reverse()).FirstOrDefault(stays)
            : null;

    /// <summary>The note that is shown while there are no rows.</summary>
    public EmptyNote NoData { get; } = new EmptyNote().Id("NoData");

    /// <summary>Says which rows belong to the user's own club, so that they can be highlighted.</summary>
    public Func<T, bool> IsOwn
    {
        get => list.IsOwn;
        set => list.IsOwn = value;
    }

    /// <summary>The item of the chosen row; null for none.</summary>
    public T? Selected
    {
        get => list.SelectedItem as T;
        set => list.SelectedItem = value;
    }

    /// <summary>Raised when a row was chosen, or when none is chosen any more.</summary>
    public event Action<T?>? Chosen;

    /// <summary>Raised when a row was double-clicked or opened with Enter.</summary>
    public event Action<T>? Opened;

    /// <summary>Whether the rows have a height of 36 units instead of 40.</summary>
    public bool IsDense
    {
        get => list.Classes.Contains("dense");
        set => list.Classes.Set("dense", value);
    }

    /// <summary>Whether a second press on the chosen row ends the choice.</summary>
    public bool CanLetGo
    {
        set => list.SelectionMode = value ? SelectionMode.Single | SelectionMode.Toggle : SelectionMode.Single;
    }

    /// <summary>The least and the greatest height of rows, for tables with few rows and pictures.</summary>
    public (double Least, double Most) RowHeights
    {
        set => (list.Least, list.Roomy) = value;
    }

    /// <summary>Sorts by the column with this id. Equal rows keep their order.</summary>
    public void SortBy(string id, bool falling = false) => Sort(keys.FindIndex(key => columns[key.Column].Id == id), falling ? -1 : 1);

    public override IReadOnlyList<(int Column, int Direction)> Sorting
    {
        get => [.. sorting];
        set
        {
            if (value.Any(by => by.Column >= keys.Count) || value.SequenceEqual(sorting))
                return;
            isSortedByUser = true;
            foreach (var (column, direction) in value)
                Arrange(column, direction);
            ShowOrder();
        }
    }

    private int SortedBy => sorting is [.., var last] ? last.Column : -1;

    public override void SortLike(Table before)
    {
        if (
            before is Table<T> old
            && old.isSortedByUser
            && Node.GetId(old) == Node.GetId(this)
            && old.columns.Select(IdOf).SequenceEqual(columns.Select(IdOf))
        )
            Sorting = old.Sorting;

        static string IdOf(Column<T> column) => column.Id;
    }

    public override void FocusFirst()
    {
        UpdateLayout();
        list.ContainerFromIndex(0)?.Focus(NavigationMethod.Directional);
    }

    public void ScrollTo(T row) => list.ScrollIntoView(order.IndexOf(row));

    /// <summary>Replaces an item by one with other data. No other row changes.</summary>
    protected void Replace(T old, T fresh)
    {
        int index = order.IndexOf(old);
        if (index >= 0)
            order[index] = fresh;
    }

    protected virtual TableRow<T> MakeRow(ColumnLayout layout, IReadOnlyList<Column<T>> columns) => new(layout, columns);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == ItemsProperty)
            Refill();
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        if (double.IsFinite(availableSize.Width) && layout.Fit(availableSize.Width - 2 * Edge, SortedBy < 0 ? -1 : keys[SortedBy].Column))
        {
            headings.InvalidateMeasure();
            foreach (var row in list.GetRealizedContainers().OfType<ContentControl>())
                ((TableRow<T>)row.Content!).Relayout();
        }
        return base.MeasureOverride(availableSize);
    }

    private void Refill()
    {
        order = [.. Items.Cast<T>()];
        foreach (var (column, direction) in Sorting)
            Arrange(column, direction);
        ShowOrder();
        headings.IsVisible = list.IsVisible = order.Count > 0;
        NoData.IsVisible = order.Count == 0;
    }

    private void Sort(int by, int direction)
    {
        Arrange(by, direction);
        ShowOrder();
    }

    private void Arrange(int by, int direction)
    {
        sorting.RemoveAll(earlier => earlier.Column == by);
        sorting.Add((by, direction));
        var key = keys[by].Key;
        // Rows without a value are at the end in both directions.
        var present = order.OrderBy(row => key(row) == null);
        order = [.. direction > 0 ? present.ThenBy(key, Comparer.Instance) : present.ThenByDescending(key, Comparer.Instance)];
        for (int i = 0; i < keys.Count; i++)
            keys[i].Heading?.ShowOrder(i == by ? direction : 0);
    }

    private void ShowOrder()
    {
        // Sets the chosen row again after the list has got other items. Only if the row is gone, this counts as a change.
        var selected = Selected;
        reordering = true;
        list.ItemsSource = order;
        if (selected != null && order.Contains(selected))
            Selected = selected;
        reordering = false;
        if (Selected != selected)
            Chosen?.Invoke(Selected);
        InvalidateMeasure();
    }

    private Control MakeHeading(int index)
    {
        var column = columns[index];
        if (column.Heading == "")
        {
            if (column.Key is { } hidden)
                keys.Add((index, hidden, null));
            return new Panel();
        }
        var heading = MakeHeading(index, column.Heading, column.Key, column.Align).Id(column.Id);
        if (column.Aside is not { } aside)
            return heading;
        var other = MakeHeading(index, aside.Heading, aside.Key, HorizontalAlignment.Right).Id(column.Id + "Aside");
        DockPanel.SetDock(other, Dock.Right);
        return new DockPanel { Children = { other, heading } };
    }

    private TableHeading MakeHeading(int index, TextKey words, Func<T, IComparable?>? key, HorizontalAlignment align)
    {
        var heading = new TableHeading(Translation.GetText(words), align) { IsHitTestVisible = key != null, Focusable = key != null };
        ToolTip.SetTip(heading, Glossary.Explain(words));
        if (key == null)
            return heading;
        int by = keys.Count;
        keys.Add((index, key, heading));
        // Each further press turns the direction round.
        heading.OnPress(() =>
        {
            isSortedByUser = true;
            Sort(
                by,
                by == SortedBy ? -sorting[^1].Direction
                    : columns[index].StartsHigh ? -1
                    : 1
            );
        });
        return heading;
    }

    private void OnListKey(object? sender, KeyEventArgs e)
    {
        if (e.Key != Key.Enter)
            return;
        e.Handled = true;
        Open();
    }

    /// <summary>A double click on a row chooses it, and does not let it go again.</summary>
    private void KeepChoice(object? sender, PointerPressedEventArgs e) =>
        e.Handled |= e.ClickCount > 1 && list.SelectionMode.HasFlag(SelectionMode.Toggle);

    private void Open()
    {
        if (Selected is { } row)
            Opened?.Invoke(row);
    }

    /// <summary>Compares texts by the rules of the player's language, and everything else in its natural order.</summary>
    private sealed class Comparer : IComparer<IComparable?>
    {
        public static readonly Comparer Instance = new();

        public int Compare(IComparable? x, IComparable? y) =>
            x is string a && y is string b
                ? string.Compare(a, b, AppState.Culture, System.Globalization.CompareOptions.IgnoreCase)
                : System.Collections.Comparer.DefaultInvariant.Compare(x, y);
    }
}
