using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Input.Platform;

namespace Zor.Desktop;

/// <summary>A text field for digits only. If anything else is typed or pasted, its text stays as it was.</summary>
public class NumberField : TextBox
{
    public NumberField() =>
        PastingFromClipboard += async (_, e) =>
        {
            e.Handled = true;
            if (TopLevel.GetTopLevel(this)?.Clipboard is { } clipboard && await clipboard.TryGetTextAsync() is { } text && Fits(text))
                SelectedText = text;
        };

    protected override Type StyleKeyOverride => typeof(TextBox);

    protected override void OnTextInput(TextInputEventArgs e)
    {
        // Refuses a text that is too long. The field itself would shorten it and take the rest.
        if (Fits(e.Text ?? ""))
            base.OnTextInput(e);
        else
            e.Handled = true;
    }

    private bool Fits(string text) =>
        text.All(char.IsAsciiDigit)
        && (MaxLength == 0 || (Text?.Length ?? 0) - Math.Abs(SelectionEnd - SelectionStart) + text.Length <= MaxLength);
}
