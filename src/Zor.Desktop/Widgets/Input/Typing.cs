using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>What every shortcut made of a letter, a digit or a space has to ask first.</summary>
public static class Typing
{
    /// <summary>Whether the key belongs to a text that somebody is writing.</summary>
    public static bool IsTyping(this KeyEventArgs press) => press.Source is TextBox;
}
