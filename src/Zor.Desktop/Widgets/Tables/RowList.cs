using Avalonia.Controls;
using Avalonia.Data;

namespace Zor.Desktop;

/// <summary>A scrolling list that keeps as many rows as are in view and fills them anew while it moves. Making a row costs a hundred times as much as filling it.</summary>
public class RowList<T> : ListBox where T : class
{
    private readonly Func<ItemView<T>> make;

    public RowList(Func<ItemView<T>> make)
    {
        this.make = make;
        Classes.Add("table");
        // Sorting would jump to the chosen row; the keyboard's place scrolls into view by itself.
        AutoScrollToSelectedItem = false;
    }

    /// <summary>Picks the rows of the user's own club.</summary>
    public Func<T, bool> IsOwn { get; set; } = _ => false;

    protected override Type StyleKeyOverride => typeof(ListBox);

    protected override bool NeedsContainerOverride(object? item, int index, out object? recycleKey)
    {
        recycleKey = this;
        return true;
    }

    protected override Control CreateContainerForItemOverride(object? item, int index, object? recycleKey)
    {
        // The list takes a local value out of each row that it lets go; one of a style stays.
        var container = new ListBoxItem();
        container.SetValue(ContentControl.ContentProperty, make(), BindingPriority.Style);
        return container;
    }

    protected override void PrepareContainerForItemOverride(Control container, object? item, int index)
    {
        base.PrepareContainerForItemOverride(container, item, index);
        if (item is not T shown)
            return;
        container.Classes.Set("own", IsOwn(shown));
        ((ItemView<T>)((ContentControl)container).Content!).Show(shown);
    }
}
