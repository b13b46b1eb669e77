using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>Writes amounts of money, and rounds those that the game works out, so that they look realistic.</summary>
public static class MonetaryHelpers
{
    private const int Thousand = 1_000;
    private const int Million = 1_000_000;
    private const int Billion = 1_000_000_000;

    // The units in which Japanese and Korean count large numbers.
    private const int TenThousand = 10_000;
    private const int HundredMillion = 100_000_000;

    /// <summary>Countries that pay in euros.</summary>
    // csharpier-ignore
    private static readonly string[] EuroCountries =
    [
        "AT", "BE", "BG", "CY", "CZ", "DE", "EE", "ES", "FI", "FR", "GR", "HR", "HU",
        "IE", "IT", "LT", "LU", "LV", "MT", "NL", "PL", "PT", "RO", "SE", "SI", "SK",
    ];

    private static readonly (double below, int step)[] ValueSteps =
    [
        (250, 10),
        (1_000, 25),
        (5_000, 50),
        (10_000, 100),
        (50_000, 500),
        (100_000, 1_000),
        (5_000_000, 5_000),
        (10_000_000, 100_000),
        (50_000_000, 500_000),
        (double.PositiveInfinity, 1_000_000),
    ];

    private static readonly (double bound, int step)[] StepperSteps =
    [
        (50, 2),
        (100, 5),
        (500, 25),
        (1_000, 50),
        (5_000, 250),
        (10_000, 500),
        (50_000, 2_500),
        (100_000, 5_000),
        (500_000, 25_000),
        (1_000_000, 50_000),
        (5_000_000, 250_000),
        (10_000_000, 500_000),
        (double.PositiveInfinity, 1_000_000),
    ];

    /// <summary>Raised after the player has chosen a currency, so that pages can show its symbol.</summary>
    public static event Action? CurrencyChosen;

    /// <summary>Sets the currency for a first start, by the country of the machine. A currency that the player has chosen stays.</summary>
    public static void SetCurrency(string country)
    {
        if (Settings.HasKey(Constants.PREFS_CURRENCY))
            return;
        Use(
            country == "GB" ? Constants.CONST_CURRENCY_GBP
            : EuroCountries.Contains(country) ? Constants.CONST_CURRENCY_EURO
            : Constants.CONST_CURRENCY_DOLLAR
        );
    }

    /// <summary>
    /// Sets the currency that the player chose earlier. If the game does not have it, the choice is deleted and the pound stays.
    /// </summary>
    public static void UseStoredCurrency()
    {
        if (!Settings.HasKey(Constants.PREFS_CURRENCY))
            return;
        int stored = Settings.GetInt(Constants.PREFS_CURRENCY);
        if (stored is >= 0 and <= short.MaxValue && Constants.CONST_CURRENCY_SYMBOLS.ContainsKey((short)stored))
            SetCurrency((short)stored);
        else
            Settings.DeleteKey(Constants.PREFS_CURRENCY);
    }

    public static void SetCurrency(short SelectedCurrency)
    {
        Use(SelectedCurrency);
        CurrencyChosen?.Invoke();
    }

    /// <summary>The short text of an amount, in steps that grow with it: £12.5M.</summary>
    public static string GetValueText(double value, bool userConversion)
    {
        double amount = Amount(value, userConversion);
        return Short(
            value,
            amount switch
            {
                >= Billion => amount,
                >= 10 * Million => toNearest(amount, 500_000),
                >= Million => toNearest(amount, 250_000),
                >= 500 * Thousand => toNearest(amount, 50_000),
                >= 100 * Thousand => toNearest(amount, 10_000),
                >= 10 * Thousand => toNearest(amount, 500),
                >= Thousand => toNearest(amount, 100),
                _ => amount,
            }
        );
    }

    /// <summary>The short text with fewer steps, for sums that have to add up.</summary>
    public static string GetValueTextPrecise(double value, bool userConversion)
    {
        double amount = Amount(value, userConversion);
        return Short(
            value,
            amount switch
            {
                >= Million => amount,
                >= 100 * Thousand => Math.Floor(amount / Thousand) * Thousand,
                >= 10 * Thousand => toNearest(amount, 500),
                >= Thousand => toNearest(amount, 100),
                _ => amount,
            }
        );
    }

    /// <summary>The same for tables. If the language writes the currency behind the amount, it is left out.</summary>
    public static string GetTableText(double value)
    {
        string text = GetValueTextPrecise(value, true),
            currency = NameOf(AppState.CurrencySymbol);
        return text.EndsWith(currency, StringComparison.Ordinal) ? text[..^currency.Length].TrimEnd() : text;
    }

    /// <summary>The whole amount in groups of digits.</summary>
    public static string GetLongValueText(double value, bool userConversion)
    {
        double amount = userConversion ? value * AppState.CurrencyConversionRate : value;
        return AppState.CustomerLang == Translation.DefaultLanguage
            ? AppState.CurrencySymbol + amount.ToString("n0", AppState.Culture)
            : WithCurrency("money", value, Math.Abs(amount).ToString("n0", AppState.Culture));
    }

    /// <summary>A large number in the units of the language, such as 12.5M.</summary>
    public static string InUnits(double number, string format)
    {
        var (size, word) = UnitOf(number);
        return (number / size).ToString(format, AppState.Culture) + word;
    }

    /// <summary>Rounds a generated wage, fee or price.</summary>
    public static int RoundMonetaryValue(double num) => toNearest(num, Array.Find(ValueSteps, row => num < row.below).step);

    /// <summary>
    /// Rounds to a multiple of a step. A number in the middle becomes the even multiple, and results too large for the type are limited.
    /// </summary>
    public static int toNearest(double num, double nearest) => (int)(Math.Round(num / nearest) * nearest);

    public static int toNearestUp(double num, double nearest) => (int)(Math.Ceiling(num / nearest) * nearest);

    public static double IncrementMonetaryValue(double value, bool round)
    {
        int step = Array.Find(StepperSteps, row => value < row.bound).step;
        return Stepped(value + step, step, round);
    }

    /// <summary>
    /// Lowers an amount by one step. At the border between two step sizes it uses the smaller one, so that a step up and a step down cancel
    /// out.
    /// </summary>
    public static double DecrementMonetaryValue(double value, bool round)
    {
        int step = Array.Find(StepperSteps, row => value <= row.bound).step;
        return Stepped(value - step, step, round);
    }

    /// <summary>Replaces the currency in a text that was written when another one was chosen. The amounts stay the same.</summary>
    public static string InChosenCurrency(string words) =>
        Constants.CONST_CURRENCY_SYMBOLS.Values.Aggregate(
            words,
            (text, symbol) =>
                NameOf(symbol) is var name && name == symbol
                    ? text.Replace(symbol, AppState.CurrencySymbol, StringComparison.Ordinal)
                    : Regex.Replace(text, $@"(?<=[\d万億만억][ \u00A0]?){name}", NameOf(AppState.CurrencySymbol))
        );

    private static void Use(short currency)
    {
        double rate = Constants.CONST_CURRENCY_CONVERSION[currency];
        AppState.CurrencySymbol = Constants.CONST_CURRENCY_SYMBOLS[currency];
        AppState.CurrencyConversionRate = rate;
        Settings.SetInt(Constants.PREFS_CURRENCY, currency);
    }

    private static double Stepped(double value, int step, bool round) => round ? Math.Round(value / step) * step : value;

    /// <summary>The amount as it is written. Amounts in the user's currency have no decimals.</summary>
    private static double Amount(double value, bool userConversion) =>
        userConversion ? Math.Round(Math.Abs(value) * AppState.CurrencyConversionRate) : Math.Abs(value);

    /// <summary>The largest unit that a number reaches.</summary>
    private static (double Size, string Word) UnitOf(double number) =>
        (AppState.CustomerLang, Math.Abs(number)) switch
        {
            ("ja_JP", >= HundredMillion) => (HundredMillion, "億"),
            ("ja_JP", >= TenThousand) => (TenThousand, "万"),
            ("ko_KR", >= HundredMillion) => (HundredMillion, "억"),
            ("ko_KR", >= TenThousand) => (TenThousand, "만"),
            ("ja_JP" or "ko_KR", _) => (1, ""),
            (_, >= Billion) => (Billion, Translation.GetText("billion")),
            (_, >= Million) => (Million, Translation.GetText("million")),
            (_, >= Thousand) => (Thousand, Translation.GetText("thousand")),
            _ => (1, ""),
        };

    private static string Short(double value, double rounded)
    {
        var (size, word) = UnitOf(rounded);
        double number = rounded / size;
        // From a hundred of these units on, decimals are left out.
        if (size == TenThousand && number >= 100)
            number = Math.Round(number);
        return WithCurrency(word == "" ? "money" : "money-in-units", value, NumberText(number) + word);
    }

    /// <summary>The number with at most two decimals, without zeros at the end.</summary>
    private static string NumberText(double number)
    {
        var culture = AppState.Culture;
        var text = number.ToString("N2", culture).AsSpan().TrimEnd('0');
        string separator = culture.NumberFormat.NumberDecimalSeparator;
        return (text.EndsWith(separator, StringComparison.Ordinal) ? text[..^separator.Length] : text).ToString();
    }

    /// <summary>Adds the currency before or behind the amount, as is usual in the language.</summary>
    private static string WithCurrency(TextKey form, double value, string amount)
    {
        if (AppState.CustomerLang == Translation.DefaultLanguage)
            return (value < 0 ? "- " : "") + AppState.CurrencySymbol + amount;
        string minus = value < 0 ? "−" : "";
        return Cultures.SignFirst(minus + Translation.GetText(form, ("Currency", NameOf(AppState.CurrencySymbol)), ("Amount", amount)));
    }

    private static string NameOf(string symbol) =>
        Translation.GetText(
            symbol switch
            {
                "€" => "currency-euro",
                "$" => "currency-dollar",
                _ => "currency-pound",
            }
        );
}
