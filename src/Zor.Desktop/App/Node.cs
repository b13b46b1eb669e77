using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Gives a part of a layout the id by which other code finds it. Ids repeat freely; a path tells them apart.</summary>
public static class Node
{
    public static readonly AttachedProperty<string?> IdProperty = AvaloniaProperty.RegisterAttached<Control, string?>("Id", typeof(Node));

    public static string? GetId(Control control) => control.GetValue(IdProperty);

    public static void SetId(Control control, string? value) => control.SetValue(IdProperty, value);

    /// <summary>
    /// The first shown part of the window whose chain of ids ends with the path, the page behind a dialog included. Null when nothing such
    /// is shown.
    /// </summary>
    public static Control? Find(string path) => Stage.Current is { } stage ? stage.FindShown(path) : null;
}
