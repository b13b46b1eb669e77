using Avalonia;
using Avalonia.Controls;
using Avalonia.Data;

namespace Zor.Desktop;

/// <summary>
/// A scrolling list that only has as many rows as can be seen, and fills them with other items while it scrolls. To make a row takes a
/// hundred times as long as to fill it.
/// </summary>
public class RowList<T> : ListBox
    where T : class
{
    private readonly Func<ItemView<T>> make;
    private double grown = double.NaN;

    public RowList(Func<ItemView<T>> make)
    {
        this.make = make;
        Classes.Add("table");
        // Otherwise, sorting would scroll to the chosen row. The row with the keyboard focus scrolls into view anyway.
        AutoScrollToSelectedItem = false;
    }

    /// <summary>The greatest height to which a row can grow.</summary>
    public double Roomy { get; set; } = 48;

    /// <summary>The least height of a row that shows more than text; 0 leaves it to the style.</summary>
    public double Least { get; set; }

    /// <summary>Says which rows belong to the user's own club, so that they can be highlighted.</summary>
    public Func<T, bool> IsOwn { get; set; } = _ => false;

    protected override Type StyleKeyOverride => typeof(ListBox);

    protected override Size MeasureOverride(Size availableSize)
    {
        // The rows grow until they fill the list. If there are too few of them for that, they keep their usual height, since they would
        // look stretched.
        double share = ItemCount == 0 || !double.IsFinite(availableSize.Height) ? double.NaN : Math.Floor(availableSize.Height / ItemCount);
        double height = share <= Roomy ? share : double.NaN;
        if (!height.Equals(grown))
        {
            grown = height;
            foreach (var row in GetRealizedContainers())
                Grow(row);
        }
        return base.MeasureOverride(availableSize);
    }

    protected override bool NeedsContainerOverride(object? item, int index, out object? recycleKey)
    {
        recycleKey = this;
        return true;
    }

    protected override Control CreateContainerForItemOverride(object? item, int index, object? recycleKey)
    {
        // Set with the priority of a style. The list clears local values from each row that it no longer needs, but not those of a style.
        var container = new RowItem();
        // The parts of a row are filled by Show, so they need not be notified when the list sets another item.
        var row = make();
        row.DataContext = null;
        container.SetValue(ContentControl.ContentProperty, row, BindingPriority.Style);
        return container;
    }

    protected override void PrepareContainerForItemOverride(Control container, object? item, int index)
    {
        base.PrepareContainerForItemOverride(container, item, index);
        if (item is not T shown)
            return;
        container.Classes.Set("own", IsOwn(shown));
        Grow(container);
        ((ItemView<T>)((ContentControl)container).Content!).Show(shown);
    }

    // A row is never lower than its style says. Long lists keep that height and scroll.
    private void Grow(Control row) =>
        ((ItemView<T>)((ContentControl)row).Content!).MinHeight = double.IsNaN(grown) ? Least : Math.Max(grown, Least);
}
