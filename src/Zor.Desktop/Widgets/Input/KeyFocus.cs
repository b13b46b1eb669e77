using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>Tells users who go by keys from those who press with the mouse, which moves the focus too.</summary>
public static class KeyFocus
{
    /// <summary>Whether a control has the focus by a key, so that a ring shows it.</summary>
    public static bool IsRinged(this IInputElement? focused) => focused is Control control && control.Classes.Contains(":focus-visible");

    /// <summary>
    /// Whether the space key is not meant for what has the focus, because only the mouse has pressed that. In a text it writes, and in an open
    /// list it chooses.
    /// </summary>
    public static bool IsFreeSpace(this KeyEventArgs press) =>
        press
            is {
                Key: Key.Space,
                Source: Control focused and not (TopLevel or TextBox or ComboBoxItem or ComboBox { IsDropDownOpen: true })
            }
        && !focused.IsRinged();
}
