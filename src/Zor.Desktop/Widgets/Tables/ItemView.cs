using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A row or card that shows one item at a time. Lists can reuse it for other items while they scroll.</summary>
public abstract class ItemView<T> : Decorator
    where T : class
{
    public T? Item { get; private set; }

    /// <summary>Shows an item. It can be the same one as before, with other data.</summary>
    public void Show(T item)
    {
        Item = item;
        Fill(item);
    }

    protected abstract void Fill(T item);
}
