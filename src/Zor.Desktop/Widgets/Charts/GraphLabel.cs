using System.Globalization;

namespace Zor.Desktop;

/// <summary>Rewrites the plain text of an axis label for people.</summary>
public static class GraphLabel
{
    public enum Format
    {
        Number = 0,
        Currency = 1,
        Date = 2,
    }

    /// <summary>The label in its format; a text that cannot be read that way stays.</summary>
    public static string Write(string text, Format format) =>
        format switch
        {
            Format.Date when DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) => TimeDateHelpers.WriteShort(
                date,
                "MMM yyyy"
            ),
            Format.Currency => WriteMoney(text),
            _ => text,
        };

    private static string WriteMoney(string text)
    {
        int digits = text.AsSpan().IndexOfAnyInRange('0', '9');
        if (digits < 0 || !double.TryParse(text.AsSpan(digits), CultureInfo.InvariantCulture, out double amount))
            return text;
        string before = text[..digits],
            money = MonetaryHelpers.GetValueText(amount, false);
        // A label that brings its own sign does not get a second one.
        return before + (before.Contains(AppState.CurrencySymbol) ? money.Replace(AppState.CurrencySymbol, "").Trim() : money);
    }
}
