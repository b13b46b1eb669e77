using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A row or card that shows one item. It takes the item from its data context, so that lists can use it again while they scroll, or from whoever calls <see cref="Show"/>.</summary>
public abstract class ItemView<T> : Decorator
    where T : class
{
    public T? Item { get; private set; }

    /// <summary>Shows an item, or the same one with new figures.</summary>
    public void Show(T item)
    {
        Item = item;
        Fill(item);
    }

    protected abstract void Fill(T item);

    protected override void OnDataContextChanged(EventArgs e)
    {
        base.OnDataContextChanged(e);
        if (DataContext is T item && item != Item)
            Show(item);
    }
}
