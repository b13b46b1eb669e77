using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A column of a table: its heading, the value by which the heading sorts, and how its cells are made and filled.</summary>
public sealed record Column<T>
{
    /// <summary>The id of the cells in this column.</summary>
    public required string Id { get; init; }

    /// <summary>Whether the cells have no id, so that their parts are found directly below the row.</summary>
    public bool IsTransparent { get; init; }

    /// <summary>The key of the heading's text; empty for columns of pictures.</summary>
    public TextKey Heading { get; init; } = "";

    public required double Width { get; init; }

    /// <summary>
    /// The longest texts that the column must have room for. Otherwise, some rows would be written in smaller letters than others, since
    /// some languages need more room for an amount.
    /// </summary>
    public Func<IEnumerable<string>> Longest { get; init; } = () => [];

    /// <summary>Whether the column keeps its width, as columns of pictures do. All others share the room that is left over.</summary>
    public bool IsFixed { get; init; }

    public HorizontalAlignment Align { get; init; } = HorizontalAlignment.Right;

    /// <summary>When the column is left out in narrow windows: the highest numbers first, and 0 never.</summary>
    public int Priority { get; init; } = 1;

    /// <summary>The value by which rows are sorted; rows without one come last. If this is null, the heading can't be pressed.</summary>
    public Func<T, IComparable?>? Key { get; init; }

    /// <summary>A second value at the far end of the cells, with a heading of its own that sorts by it.</summary>
    public (TextKey Heading, Func<T, IComparable?> Key)? Aside { get; init; }

    /// <summary>Whether the first press on the heading brings the highest or newest values to the top.</summary>
    public bool StartsHigh { get; init; }

    public required Func<Control> Make { get; init; }

    public required Action<Control, T> Fill { get; init; }

    /// <summary>The same column with another priority.</summary>
    public Column<T> Ranked(int priority) => this with { Priority = priority };
}
