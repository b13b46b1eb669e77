using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A row or card that shows one item at a time, so that lists can use it again while they scroll.</summary>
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
}
