using Avalonia.Controls;
using Avalonia.Controls.Templates;

namespace Zor.Desktop;

/// <summary>A scrolling list that shows each item in a row of its own kind; only rows in view exist.</summary>
public class ItemList<T, TRow> : ListBox where T : class where TRow : ItemView<T>, new()
{
    public ItemList()
    {
        Classes.Add("table");
        ItemTemplate = new FuncDataTemplate<T>((_, _) => new TRow(), supportsRecycling: true);
        ContainerPrepared += (_, e) => e.Container.Classes.Set("own", ItemsView[e.Index] is T item && IsOwn(item));
    }

    /// <summary>Picks the rows of the user's own club.</summary>
    public Func<T, bool> IsOwn { get; set; } = _ => false;

    protected override Type StyleKeyOverride => typeof(ListBox);
}
