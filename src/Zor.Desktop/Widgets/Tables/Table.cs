using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>What all tables share whatever they show, so that layouts can bind their rows.</summary>
public abstract class Table : DockPanel
{
    public static readonly StyledProperty<IReadOnlyList<object>> ItemsProperty = AvaloniaProperty.Register<Table, IReadOnlyList<object>>(
        nameof(Items),
        []
    );

    /// <summary>Which of the headings that can be pressed the rows are sorted by, below 0 for none, and which way: 1 or -1.</summary>
    public abstract (int Column, int Direction) Sorting { get; set; }

    /// <summary>Brings the keys to the first row.</summary>
    public abstract void FocusFirst();

    /// <summary>The rows, in the order that they have until a heading is pressed.</summary>
    public IReadOnlyList<object> Items
    {
        get => GetValue(ItemsProperty);
        set => SetValue(ItemsProperty, value);
    }
}
