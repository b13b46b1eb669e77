using Avalonia;
using Avalonia.Controls;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>How the user has left a page: what he had chosen, how its tables were sorted, and how far its lists had moved.</summary>
public sealed class PagePlace
{
    private readonly GamePage page;
    private readonly List<(int Column, int Direction)> sortings;
    private readonly List<Vector> offsets;

    public PagePlace(GamePage page)
    {
        this.page = page;
        Choice = page.Choice;
        sortings = All<Table>().ConvertAll(table => table.Sorting);
        offsets = All<ScrollViewer>().ConvertAll(view => view.Offset);
    }

    public object? Choice { get; }

    public bool IsOf(GamePage other) => other == page;

    /// <summary>Puts the lists back once the page stands. One that looks different by now stays as it is.</summary>
    public void Restore() =>
        Dispatcher.UIThread.Post(
            () =>
            {
                var tables = All<Table>();
                if (tables.Count == sortings.Count)
                    foreach (var (table, sorting) in tables.Zip(sortings))
                        table.Sorting = sorting;
                page.UpdateLayout();
                var views = All<ScrollViewer>();
                if (views.Count == offsets.Count)
                    foreach (var (view, offset) in views.Zip(offsets))
                        view.Offset = offset;
            },
            DispatcherPriority.Loaded
        );

    private List<T> All<T>()
        where T : Visual => page.GetVisualDescendants().OfType<T>().ToList();
}
