using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Makes the usual kinds of columns.</summary>
public static class Columns
{
    /// <summary>The text of a cell whose value is missing.</summary>
    public const string Missing = "–";

    /// <summary>A column of texts, aligned at the left. It is sorted by them, unless another key is given.</summary>
    public static Column<T> Text<T>(
        string id,
        TextKey heading,
        double width,
        Func<T, string?> text,
        int priority = 1,
        Func<T, IComparable?>? key = null,
        string look = ""
    ) =>
        new()
        {
            Id = id,
            Heading = heading,
            Width = width,
            Priority = priority,
            Align = HorizontalAlignment.Left,
            Key = key ?? (row => text(row)),
            Make = () => Words(look),
            Fill = (cell, row) => ((TextBlock)cell).Text = text(row) ?? Missing,
        };

    /// <summary>A column of numbers in a format, aligned at the right.</summary>
    public static Column<T> Number<T>(
        string id,
        TextKey heading,
        double width,
        Func<T, double?> number,
        int priority = 1,
        string format = "0",
        string look = ""
    ) => Figure(id, heading, width, number, value => value.ToString(format, AppState.Culture), priority, look);

    /// <summary>A column of amounts of money in their short form.</summary>
    public static Column<T> Money<T>(
        string id,
        TextKey heading,
        double width,
        Func<T, double?> amount,
        int priority = 1,
        string look = ""
    ) =>
        Figure(id, heading, width, amount, value => MonetaryHelpers.GetValueText(value, true), priority, look) with
        {
            Longest = () => new[] { 44_500.0, 444_500, 44_500_000 }.Select(value => MonetaryHelpers.GetValueText(value, true)),
        };

    /// <summary>A column with cells of any kind.</summary>
    public static Column<T> Of<T, TCell>(
        string id,
        TextKey heading,
        double width,
        Action<TCell, T> fill,
        int priority = 1,
        Func<T, IComparable?>? key = null,
        HorizontalAlignment align = HorizontalAlignment.Center,
        bool isFixed = false,
        Func<TCell>? make = null
    )
        where TCell : Control, new() =>
        new()
        {
            Id = id,
            Heading = heading,
            Width = width,
            Priority = priority,
            Align = align,
            IsFixed = isFixed,
            Key = key,
            Make = make ?? (() => new TCell()),
            Fill = (cell, row) => fill((TCell)cell, row),
        };

    public static Column<T> Figure<T>(
        string id,
        TextKey heading,
        double width,
        Func<T, double?> number,
        Func<double, string> write,
        int priority = 1,
        string look = ""
    ) =>
        new()
        {
            Id = id,
            Heading = heading,
            Width = width,
            Priority = priority,
            Key = row => number(row),
            Make = () => Words(look),
            Fill = (cell, row) => ((TextBlock)cell).Text = number(row) is { } value ? write(value) : Missing,
        };

    private static TextBlock Words(string look)
    {
        var block = new TextBlock { Classes = { "name" } };
        block.Classes.AddRange(look.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        return block;
    }
}
