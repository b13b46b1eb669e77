using Avalonia;
using Avalonia.Controls;
using Avalonia.Data;

namespace Zor.Desktop;

/// <summary>A scrolling list that keeps as many rows as are in view and fills them anew while it moves. Making a row costs a hundred times as much as filling it.</summary>
public class RowList<T> : ListBox
    where T : class
{
    private readonly Func<ItemView<T>> make;
    private double grown = double.NaN;

    public RowList(Func<ItemView<T>> make)
    {
        this.make = make;
        Classes.Add("table");
        // Sorting would jump to the chosen row; the keyboard's place scrolls into view by itself.
        AutoScrollToSelectedItem = false;
    }

    /// <summary>The highest that a row may grow.</summary>
    public double Roomy { get; set; } = 48;

    /// <summary>The least height of a row that shows more than words; 0 leaves it to the style.</summary>
    public double Least { get; set; }

    /// <summary>Picks the rows of the user's own club.</summary>
    public Func<T, bool> IsOwn { get; set; } = _ => false;

    protected override Type StyleKeyOverride => typeof(ListBox);

    protected override Size MeasureOverride(Size availableSize)
    {
        // Rows grow until the list is full. A list too short for that would only look stretched.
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
        // The list takes a local value out of each row that it lets go; one of a style stays.
        var container = new RowItem();
        // Its parts get what they show from Show, so none of them needs to hear of the next item besides.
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

    // Never below the height that the style gives, which a long list keeps and scrolls.
    private void Grow(Control row) =>
        ((ItemView<T>)((ContentControl)row).Content!).MinHeight = double.IsNaN(grown) ? Least : Math.Max(grown, Least);
}
