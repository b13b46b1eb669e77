using System.Globalization;

namespace Zor.Desktop;

/// <summary>Turns the plain text of an axis label into one that is easy to read.</summary>
public static class GraphLabel
{
    public enum Format
    {
        Number = 0,
        Currency = 1,
        Date = 2,
    }

    /// <summary>The label in a format. A text that does not suit the format stays as it is.</summary>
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
        // If the label already has a currency sign, it does not get another one.
        return before + (before.Contains(AppState.CurrencySymbol) ? money.Replace(AppState.CurrencySymbol, "").Trim() : money);
    }
}
