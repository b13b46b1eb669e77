using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A field that takes digits alone. Whatever else is typed or pasted leaves it as it was.</summary>
public class NumberField : TextBox
{
    protected override Type StyleKeyOverride => typeof(TextBox);

    protected override string? CoerceText(string? value) =>
        value == null || (MaxLength == 0 || value.Length <= MaxLength) && value.All(char.IsAsciiDigit) ? base.CoerceText(value) : Text;
}
