using Avalonia.Controls;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The field in which the user is typing, so that he can go on in it when its page is drawn anew.</summary>
public sealed class TypingPlace
{
    private readonly string id,
        words;
    private readonly int from,
        to;

    private TypingPlace(TextBox field, string id) =>
        (this.id, words, from, to) = (id, field.Text ?? "", field.SelectionStart, field.SelectionEnd);

    /// <summary>The place on a page; null while the user types nowhere there.</summary>
    public static TypingPlace? On(Control page) =>
        page.IsKeyboardFocusWithin
        && TopLevel.GetTopLevel(page)?.FocusManager?.GetFocusedElement() is TextBox field
        && Node.GetId(field) is { } id
            ? new TypingPlace(field, id)
            : null;

    public void Restore(Control page)
    {
        page.UpdateLayout();
        if (page.GetVisualDescendants().OfType<TextBox>().FirstOrDefault(field => Node.GetId(field) == id) is not { } same)
            return;
        same.Text = words;
        same.Focus();
        // Some fields select their words once they have the focus, and the next letter would replace them.
        Dispatcher.UIThread.Post(() => (same.SelectionStart, same.SelectionEnd) = (from, to));
    }
}
