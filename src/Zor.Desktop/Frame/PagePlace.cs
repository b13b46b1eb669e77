using Avalonia;
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// How the user has left a page: which tabs and drop-downs he had chosen, to which week he had turned, how its tables were sorted, how far
/// its lists were scrolled, where the keyboard focus was, and which dialog lay over it.
/// </summary>
public sealed class PagePlace
{
    private readonly GamePage page;
    private readonly List<int> views,
        turns;
    private readonly List<IReadOnlyList<(int Column, int Direction)>> sortings;
    private readonly List<Vector> offsets;
    private readonly KeyPlace? keys;
    private readonly OpenModal? dialog;
    private readonly DateTime? day;

    /// <param name="dialog">The dialog that was open over the page and has led away from it.</param>
    internal PagePlace(GamePage page, OpenModal? dialog)
    {
        (this.page, this.dialog) = (page, dialog);
        day = Game.instance?.CurrentDate;
        Choice = page.Choice;
        // Searched only once, since this happens whenever a page is left.
        var parts = page.GetVisualDescendants().ToList();
        views = Views(parts).ConvertAll(view => view is Tabs tabs ? tabs.SelectedIndex : ((ChoiceBox)view).SelectedIndex);
        turns = [.. parts.OfType<ITurned>().Select(part => part.Turned)];
        sortings = [.. parts.OfType<Table>().Select(table => table.Sorting)];
        offsets = [.. parts.OfType<ScrollViewer>().Select(view => view.Offset)];
        keys = KeyPlace.On(page);
    }

    public object? Choice { get; }

    public bool IsOf(GamePage other) => other == page;

    /// <summary>Puts the page back as it was, once it has been drawn. Parts that have changed meanwhile stay as they are.</summary>
    public void Restore()
    {
        page.UpdateLayout();
        // A choice may add further tabs or drop-downs, which come after it on the page.
        for (int at = 0; at < views.Count && Views(page.GetVisualDescendants()) is var now && at < now.Count; at++)
            if (Choose(now[at], views[at]))
                page.UpdateLayout();
        foreach (var (part, turned) in page.GetVisualDescendants().OfType<ITurned>().ToList().Zip(turns))
            part.Turned = turned;
        var tables = All<Table>();
        if (tables.Count == sortings.Count)
            foreach (var (table, sorting) in tables.Zip(sortings))
                table.Sorting = sorting;
        page.UpdateLayout();
        var lists = All<ScrollViewer>();
        if (lists.Count == offsets.Count)
            foreach (var (list, offset) in lists.Zip(offsets))
                list.Offset = offset;
        keys?.Restore(page);
        // The dialog shows the state of its day, so it opens again only on that day.
        if (dialog != null && day == Game.instance?.CurrentDate)
            ModalController.Instance.Reopen(dialog);
    }

    private static bool Choose(Control view, int index)
    {
        switch (view)
        {
            case Tabs tabs when index != tabs.SelectedIndex && index >= 0 && index < tabs.ItemCount:
                tabs.SelectedIndex = index;
                return true;
            case ChoiceBox box when index != box.SelectedIndex && index >= 0 && index < box.Choices.Count:
                box.Choose(index);
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// The tabs, and the drop-downs that decide what a page shows. Other drop-downs are left alone, since they may change the career.
    /// </summary>
    private static List<Control> Views(IEnumerable<Visual> parts) =>
        [.. parts.OfType<Control>().Where(control => control is Tabs or ChoiceBox { Parent: OptionsBar })];

    private List<T> All<T>()
        where T : Visual => page.GetVisualDescendants().OfType<T>().ToList();
}
