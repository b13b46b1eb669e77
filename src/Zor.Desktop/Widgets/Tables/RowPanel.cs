using System.Collections.Specialized;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// Rows of the same height below each other, of which only those in view exist. While it scrolls, a row that leaves the view shows the next
/// item at once. The toolkit's own panel removes the row from the window and adds it again, which takes longer than filling it.
/// </summary>
public sealed class RowPanel : VirtualizingPanel
{
    /// <summary>The existing rows by the places of their items.</summary>
    private readonly SortedDictionary<int, Control> rows = [];

    /// <summary>Rows that are hidden until there are more items again.</summary>
    private readonly Stack<Control> spare = [];

    private double height;
    private Rect view;

    public RowPanel() => EffectiveViewportChanged += (_, e) => Look(e.EffectiveViewport);

    protected override Size MeasureOverride(Size availableSize)
    {
        var size = Items.Count == 0 ? default : MeasureRows(availableSize.WithHeight(double.PositiveInfinity));
        foreach (var row in spare)
            row.IsVisible = false;
        return size;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        foreach (var (index, row) in rows)
            row.Arrange(new Rect(0, index * height, finalSize.Width, height));
        return finalSize;
    }

    protected override void OnItemsChanged(IReadOnlyList<object?> items, NotifyCollectionChangedEventArgs e)
    {
        base.OnItemsChanged(items, e);
        foreach (int index in rows.Keys.ToList())
            PutAside(index);
        InvalidateMeasure();
    }

    protected override Control? ContainerFromIndex(int index) => rows.GetValueOrDefault(index);

    protected override int IndexFromContainer(Control container)
    {
        foreach (var (index, row) in rows)
            if (row == container)
                return index;
        return -1;
    }

    protected override IEnumerable<Control> GetRealizedContainers() => rows.Values;

    protected override Control? ScrollIntoView(int index)
    {
        if (index < 0 || index >= Items.Count)
            return null;
        UpdateLayout();
        this.BringIntoView(new Rect(0, index * height, Bounds.Width, height));
        UpdateLayout();
        return ContainerFromIndex(index);
    }

    protected override IInputElement? GetControl(NavigationDirection direction, IInputElement? from, bool wrap)
    {
        int count = Items.Count,
            place = from is Control row ? IndexFromContainer(row) : -1,
            next = direction switch
            {
                NavigationDirection.First => 0,
                NavigationDirection.Last => count - 1,
                NavigationDirection.Next or NavigationDirection.Down when place >= 0 => place + 1,
                NavigationDirection.Previous or NavigationDirection.Up when place >= 0 => place - 1,
                _ => place,
            };
        if (wrap && count > 0)
            next = (next + count) % count;
        return next == place ? from : ScrollIntoView(next);
    }

    private void Look(Rect seen)
    {
        view = seen;
        if (height > 0 && Items.Count > 0 && !(rows.ContainsKey(FirstInView) && rows.ContainsKey(LastInView)))
            InvalidateMeasure();
    }

    /// <summary>All rows are as high as the tallest one. The first row must be made before it is known how many are in view.</summary>
    private Size MeasureRows(Size room)
    {
        if (height == 0)
            Realize(0, 0);
        else
            RealizeView();
        double tallest = Measure(row => row.DesiredSize.Height);
        if (tallest != height)
        {
            height = tallest;
            RealizeView();
        }
        return new Size(Measure(row => row.DesiredSize.Width), height * Items.Count);

        double Measure(Func<Control, double> side)
        {
            double most = 0;
            foreach (var row in rows.Values)
            {
                row.Measure(room);
                most = Math.Max(most, side(row));
            }
            return most;
        }
    }

    private int FirstInView => Math.Clamp((int)(view.Top / height), 0, Items.Count - 1);

    private int LastInView => Math.Clamp((int)Math.Ceiling(view.Bottom / height) - 1, FirstInView, Items.Count - 1);

    private void RealizeView() => Realize(FirstInView, LastInView);

    private void Realize(int first, int last)
    {
        // The row with the keyboard focus is kept, even if it is out of view.
        foreach (int index in rows.Keys.Where(index => (index < first || index > last) && !rows[index].IsKeyboardFocusWithin).ToList())
            PutAside(index);
        for (int index = first; index <= last; index++)
            if (!rows.ContainsKey(index))
                rows.Add(index, Show(index));
    }

    private Control Show(int index)
    {
        var generator = ItemContainerGenerator!;
        object? item = Items[index];
        if (spare.TryPop(out var row))
        {
            generator.PrepareItemContainer(row, item, index);
            row.IsVisible = true;
        }
        else
        {
            generator.NeedsContainer(item, index, out object? kind);
            row = generator.CreateContainer(item, index, kind);
            generator.PrepareItemContainer(row, item, index);
            AddInternalChild(row);
        }
        generator.ItemContainerPrepared(row, item, index);
        return row;
    }

    private void PutAside(int index)
    {
        rows.Remove(index, out var row);
        ItemContainerGenerator!.ClearItemContainer(row!);
        spare.Push(row!);
    }
}
