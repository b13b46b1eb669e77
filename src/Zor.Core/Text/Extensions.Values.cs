using System.Buffers;
using System.Globalization;

namespace Zor.Core;

public static partial class Extensions
{
    /// <summary>To the nearest step, halves to the even one.</summary>
    public static double Round(this double i, int nearest) => (int)(Math.Round(i / nearest) * nearest);

    /// <summary>Up to the next step.</summary>
    public static double Ceiling(this double i, int nearest) => (int)(Math.Ceiling(i / nearest) * nearest);

    /// <summary>Both ends belong to the range.</summary>
    public static bool WithinRange(this int value, int minimum, int maximum) => minimum <= value && value <= maximum;

    public static bool WithinRange(this byte value, byte minimum, byte maximum) => minimum <= value && value <= maximum;

    public static string FirstLetterToUpperCaseOrConvertNullToEmptyString(this string? s) =>
        string.IsNullOrEmpty(s) ? "" : char.ToUpper(s[0], CultureInfo.CurrentCulture) + s[1..];

    /// <summary>What a text field makes of a typed character: the null character for an emoji or a question mark, which it then drops.</summary>
    public static char CheckForEmoji(this char c) => c == '?' || Emoji.Contains(c) ? '\0' : c;

    private static readonly SearchValues<char> Emoji = SearchValues.Create([.. EmojiRanges().SelectMany(range => Enumerable.Range(range.first, range.last - range.first + 1).Select(code => (char)code))]);

    /// <summary>The emoji that are one character long and stand on their own.</summary>
    private static (char first, char last)[] EmojiRanges() =>
    [
        ('\u00A9', '\u00A9'), ('\u00AE', '\u00AE'), ('\u203C', '\u203C'), ('\u2049', '\u2049'), ('\u2122', '\u2122'), ('\u2139', '\u2139'),
        ('\u2194', '\u2199'), ('\u21A9', '\u21AA'), ('\u231A', '\u231B'), ('\u2328', '\u2328'), ('\u23CF', '\u23CF'), ('\u23E9', '\u23F3'),
        ('\u23F8', '\u23FA'), ('\u24C2', '\u24C2'), ('\u25AA', '\u25AB'), ('\u25B6', '\u25B6'), ('\u25C0', '\u25C0'), ('\u25FB', '\u25FE'),
        ('\u2600', '\u2604'), ('\u260E', '\u260E'), ('\u2611', '\u2611'), ('\u2614', '\u2615'), ('\u2618', '\u2618'), ('\u261D', '\u261D'),
        ('\u2620', '\u2620'), ('\u2622', '\u2623'), ('\u2626', '\u2626'), ('\u262A', '\u262A'), ('\u262E', '\u262F'), ('\u2638', '\u263A'),
        ('\u2640', '\u2640'), ('\u2642', '\u2642'), ('\u2648', '\u2653'), ('\u265F', '\u2660'), ('\u2663', '\u2663'), ('\u2665', '\u2666'),
        ('\u2668', '\u2668'), ('\u267B', '\u267B'), ('\u267E', '\u267F'), ('\u2692', '\u2697'), ('\u2699', '\u2699'), ('\u269B', '\u269C'),
        ('\u26A0', '\u26A1'), ('\u26AA', '\u26AB'), ('\u26B0', '\u26B1'), ('\u26BD', '\u26BE'), ('\u26C4', '\u26C5'), ('\u26C8', '\u26C8'),
        ('\u26CE', '\u26CF'), ('\u26D1', '\u26D1'), ('\u26D3', '\u26D4'), ('\u26E9', '\u26EA'), ('\u26F0', '\u26F5'), ('\u26F7', '\u26FA'),
        ('\u26FD', '\u26FD'), ('\u2702', '\u2702'), ('\u2705', '\u2705'), ('\u2708', '\u270D'), ('\u270F', '\u270F'), ('\u2712', '\u2712'),
        ('\u2714', '\u2714'), ('\u2716', '\u2716'), ('\u271D', '\u271D'), ('\u2721', '\u2721'), ('\u2728', '\u2728'), ('\u2733', '\u2734'),
        ('\u2744', '\u2744'), ('\u2747', '\u2747'), ('\u274C', '\u274C'), ('\u274E', '\u274E'), ('\u2753', '\u2755'), ('\u2757', '\u2757'),
        ('\u2763', '\u2764'), ('\u2795', '\u2797'), ('\u27A1', '\u27A1'), ('\u27B0', '\u27B0'), ('\u27BF', '\u27BF'), ('\u2934', '\u2935'),
        ('\u2B05', '\u2B07'), ('\u2B1B', '\u2B1C'), ('\u2B50', '\u2B50'), ('\u2B55', '\u2B55'), ('\u3030', '\u3030'), ('\u303D', '\u303D'),
        ('\u3297', '\u3297'), ('\u3299', '\u3299'),
    ];
}
