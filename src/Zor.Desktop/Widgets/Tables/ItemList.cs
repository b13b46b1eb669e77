namespace Zor.Desktop;

/// <summary>A scrolling list that shows each item in a row of the type <typeparamref name="TRow"/>.</summary>
public class ItemList<T, TRow>() : RowList<T>(() => new TRow())
    where T : class
    where TRow : ItemView<T>, new();
