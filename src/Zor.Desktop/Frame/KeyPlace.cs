using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The place of the keyboard focus on a page, so that it can return there when the page has been drawn anew.</summary>
public sealed class KeyPlace
{
    private readonly int stop,
        list,
        row;
    private readonly bool isRinged;
    private readonly string? id,
        next;

    private KeyPlace(Control page, Control focused)
    {
        var (owner, stops) = (ItemsControl.ItemsControlFromItemContainer(focused), Stops(page));
        (stop, list) = (stops.IndexOf(owner ?? focused), Lists(stops).IndexOf(owner ?? focused));
        row = owner?.IndexFromContainer(focused) ?? 0;
        isRinged = focused.IsRinged();
        (id, next) = (IdOf(owner ?? focused), IdOf(Stage.NextStepIn(page)));
    }

    /// <summary>
    /// The place on a page; null while the focus is elsewhere. For users who work with the pointer it is only a button that may give way to
    /// a question.
    /// </summary>
    public static KeyPlace? On(Control page) =>
        page.IsKeyboardFocusWithin
        && TopLevel.GetTopLevel(page)?.FocusManager?.GetFocusedElement() is Control focused
        && (focused.IsRinged() || focused is Button && Node.GetId(focused) != null)
            ? new KeyPlace(page, focused)
            : null;

    /// <summary>Moves the focus to the control with which the keyboard begins: the tabs of a page, or whatever comes first.</summary>
    public static bool Begin(Control page)
    {
        var stops = Stops(page);
        return (stops.Find(stop => stop is Tabs) ?? stops.FirstOrDefault()) is { } first && Focus(first, 0);
    }

    /// <summary>
    /// Returns to the place. If the button there has given way to a question, it goes to the bright answer, which Enter then presses as in a
    /// dialog.
    /// </summary>
    public void Restore(Control page)
    {
        page.UpdateLayout();
        var stops = Stops(page);
        // Others may have come or gone before it, as the arrow back does when the user turns pages.
        var same = stops.Where(control => id != null && IdOf(control) == id).MinBy(control => Math.Abs(stops.IndexOf(control) - stop));
        if (id != null && same == null && Stage.NextStepIn(page) is { } answer && IdOf(answer) != next)
            answer.Focus(isRinged ? NavigationMethod.Directional : NavigationMethod.Unspecified);
        // A table has fewer headings before its rows in a narrow window, so lists are counted by themselves.
        else if (isRinged && (same ?? Lists(stops).ElementAtOrDefault(list) ?? stops.ElementAtOrDefault(stop)) is { } place)
            Focus(place, row);
    }

    private static string? IdOf(Control? control) => control == null ? null : Node.GetId(control);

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

    private static List<Control> Lists(List<Control> stops) => stops.FindAll(stop => stop is SelectingItemsControl);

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
