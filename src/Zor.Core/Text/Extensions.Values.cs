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
}
