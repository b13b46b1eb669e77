using System.Globalization;

namespace Zor.Core;

public static partial class Extensions
{
    /// <summary>To the nearest step, halves to the even one.</summary>
    public static double Round(this double i, int nearest) => (int)(Math.Round(i / nearest) * nearest);

    /// <summary>Up to the next step.</summary>
    public static double Ceiling(this double i, int nearest) => (int)(Math.Ceiling(i / nearest) * nearest);

    public static string FirstLetterToUpperCaseOrConvertNullToEmptyString(this string? s) =>
        string.IsNullOrEmpty(s) ? "" : char.ToUpper(s[0], CultureInfo.CurrentCulture) + s[1..];

    /// <summary>
    /// The character that a text field accepts: emoji and question marks become the null character, which the field drops.
    /// </summary>
    public static char CheckForEmoji(this char c) => c == '?' || Emoji.Contains(c) ? '\0' : c;
}
