using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The place of the keyboard focus on a page, so that it can return there when the page has been drawn anew.</summary>
public sealed class KeyPlace
{
    private readonly int stop;
    private readonly int row;

    private KeyPlace(int stop, int row) => (this.stop, this.row) = (stop, row);

    /// <summary>The place on a page; null while the focus is elsewhere, and for users who work with the pointer.</summary>
    public static KeyPlace? On(Control page)
    {
        if (
            !page.IsKeyboardFocusWithin
            || TopLevel.GetTopLevel(page)?.FocusManager?.GetFocusedElement() is not Control focused
            || !focused.Classes.Contains(":focus-visible")
        )
            return null;
        var list = ItemsControl.ItemsControlFromItemContainer(focused);
        return new KeyPlace(Stops(page).IndexOf(list ?? focused), list?.IndexFromContainer(focused) ?? 0);
    }

    /// <summary>Moves the focus to the control with which the keyboard begins: the tabs of a page, or whatever comes first.</summary>
    public static bool Begin(Control page)
    {
        var stops = Stops(page);
        return (stops.Find(stop => stop is Tabs) ?? stops.FirstOrDefault()) is { } first && Focus(first, 0);
    }

    public void Restore(Control page)
    {
        page.UpdateLayout();
        if (Stops(page).ElementAtOrDefault(stop) is { } place)
            Focus(place, row);
    }

    private static bool Focus(Control place, int row) =>
        place switch
        {
            Tabs tabs => tabs.ContainerFromIndex(tabs.SelectedIndex),
            ComboBox box => box,
            ItemsControl list => list.ContainerFromIndex(row),
            _ => place,
        }
            is { } target
        && target.Focus(NavigationMethod.Directional);

    /// <summary>The controls that can have the focus. Lists and tabs count as one each, since their rows come and go.</summary>
    private static List<Control> Stops(Control page) =>
        page.GetVisualDescendants()
            .OfType<Control>()
            .Where(control =>
                control is { IsEffectivelyVisible: true, IsEffectivelyEnabled: true }
                && (control is SelectingItemsControl || control.Focusable && ItemsControl.ItemsControlFromItemContainer(control) == null)
            )
            .ToList();
}
