using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>Shortcuts with a letter, a digit or the space bar must use this, so that they don't react while the user writes.</summary>
public static class Typing
{
    /// <summary>Whether the key was pressed in a text field.</summary>
    public static bool IsTyping(this KeyEventArgs press) => press.Source is TextBox;
}
