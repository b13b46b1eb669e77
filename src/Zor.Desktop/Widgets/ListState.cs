using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>What a list shows in place of its rows while it has none.</summary>
public static class ListState
{
    public static readonly AttachedProperty<object?> EmptyProperty = AvaloniaProperty.RegisterAttached<ListBox, object?>("Empty", typeof(ListState));

    public static object? GetEmpty(ListBox list) => list.GetValue(EmptyProperty);

    public static void SetEmpty(ListBox list, object? value) => list.SetValue(EmptyProperty, value);
}
