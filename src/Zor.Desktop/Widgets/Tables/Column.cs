using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>One column of a table: its heading, what the heading sorts by, and how a cell is made and filled.</summary>
public sealed record Column<T>
{
    /// <summary>The id of its cells.</summary>
    public required string Id { get; init; }

    /// <summary>The cells have no id of their own, so that their parts are found directly below the row.</summary>
    public bool IsTransparent { get; init; }

    /// <summary>The key of the heading; empty for columns of pictures.</summary>
    public TextKey Heading { get; init; } = "";

    public required double Width { get; init; }

    /// <summary>Texts that must fit, or one row would be written smaller than the next: some languages need more room for an amount.</summary>
    public Func<IEnumerable<string>> Longest { get; init; } = () => [];

    /// <summary>Pictures keep their width while all others share the room that is left over.</summary>
    public bool IsFixed { get; init; }

    public HorizontalAlignment Align { get; init; } = HorizontalAlignment.Right;

    /// <summary>0 always stays. Where the window is narrow, the highest numbers go first.</summary>
    public int Priority { get; init; } = 1;

    /// <summary>What rows are sorted by; missing values come last. Without it the heading cannot be pressed.</summary>
    public Func<T, IComparable?>? Key { get; init; }

    /// <summary>What else stands in the cells, at their far end, under a heading of its own that sorts by it.</summary>
    public (TextKey Heading, Func<T, IComparable?> Key)? Aside { get; init; }

    /// <summary>The first press on the heading brings the highest or newest to the top.</summary>
    public bool StartsHigh { get; init; }

    public required Func<Control> Make { get; init; }

    public required Action<Control, T> Fill { get; init; }

    /// <summary>The same column, given up earlier or later where the window is narrow.</summary>
    public Column<T> Ranked(int priority) => this with { Priority = priority };
}
