using Avalonia;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>One tab of a strip; <see cref="Waiting"/> counts what waits for the player behind it.</summary>
public class Tab : TabStripItem
{
    public static readonly StyledProperty<string?> WaitingProperty = AvaloniaProperty.Register<Tab, string?>(nameof(Waiting));

    public string? Waiting
    {
        get => GetValue(WaitingProperty);
        set => SetValue(WaitingProperty, value);
    }
}
