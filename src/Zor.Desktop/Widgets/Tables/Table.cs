using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The common part of all tables, whatever they show, so that layouts can bind their rows.</summary>
public abstract class Table : DockPanel
{
    public static readonly StyledProperty<IReadOnlyList<object>> ItemsProperty = AvaloniaProperty.Register<Table, IReadOnlyList<object>>(
        nameof(Items),
        []
    );

    /// <summary>
    /// The headings by which the rows are sorted, counted among those that can be pressed, each with its direction: 1 or -1. The last one
    /// decides, and those before it order the rows that are equal.
    /// </summary>
    public abstract IReadOnlyList<(int Column, int Direction)> Sorting { get; set; }

    /// <summary>
    /// Takes over how the user has sorted the table in whose place this one comes, if that was the same list: one with the same id and the
    /// same columns.
    /// </summary>
    public abstract void SortLike(Table before);

    /// <summary>Moves the keyboard focus to the first row.</summary>
    public abstract void FocusFirst();

    /// <summary>The items of the rows, in the order that they have until a heading is pressed.</summary>
    public IReadOnlyList<object> Items
    {
        get => GetValue(ItemsProperty);
        set => SetValue(ItemsProperty, value);
    }
}
