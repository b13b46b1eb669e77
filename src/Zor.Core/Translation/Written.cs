namespace Zor.Core;

/// <summary>Percentages, lists and sentences as the language in force writes them.</summary>
public static class Written
{
    private const int SignBehindABlank = 0,
        SignInFront = 2;

    /// <summary>25%, "25 %" in French and "%25" in Turkish.</summary>
    public static string Percent(IFormattable number, string? format = null)
    {
        string figure = number.ToString(format, AppState.Culture);
        // What is rounded to nothing has no sign.
        string minus = AppState.Culture.NumberFormat.NegativeSign;
        if (figure.StartsWith(minus, StringComparison.Ordinal) && !figure.Any(sign => sign is >= '1' and <= '9'))
            figure = figure[minus.Length..];
        return AppState.Culture.NumberFormat.PercentPositivePattern switch
        {
            SignBehindABlank => figure + "\u00A0%",
            SignInFront when figure.StartsWith(minus, StringComparison.Ordinal) => minus + "%" + figure[minus.Length..],
            SignInFront => "%" + figure,
            _ => figure + "%",
        };
    }

    /// <summary>The format in which whole percentages are written.</summary>
    public static string PercentFormat =>
        AppState.Culture.NumberFormat.PercentPositivePattern switch
        {
            SignBehindABlank => "0'\u00A0%'",
            SignInFront => "'%'0",
            _ => "0'%'",
        };

    /// <summary>One after the other; a sentence ends its list with the text "list-and".</summary>
    public static string List<T>(IEnumerable<T> parts) =>
        string.Join(
            AppState.CustomerLang switch
            {
                "ja_JP" => "、",
                // A mark keeps names in Latin letters in their order.
                "ar_EG" => "،\u200F ",
                _ => ", ",
            },
            parts
        );

    /// <summary>A name and what it says: "Width: normal". French puts a blank before the colon, Japanese a wide one in its place.</summary>
    public static string Named(string name, string value) =>
        name
        + AppState.CustomerLang switch
        {
            "fr_FR" => "\u00A0: ",
            "ja_JP" => "：",
            _ => ": ",
        }
        + value;

    /// <summary>What a match ended with: 2–1, and 2:1 where people write it so.</summary>
    /// <param name="dash">Letters have a short one.</param>
    public static string Score(int home, int away, char dash = '–') =>
        $"{home}{(AppState.CustomerLang is "de_DE" or "pl_PL" or "ru_RU" ? ':' : dash)}{away}";

    /// <summary>What somebody says, between the marks that the language puts round it.</summary>
    public static string Spoken(string words) => Translation.GetText("spoken-words", ("Words", words));

    /// <summary>Sentences that follow each other; empty ones are left out.</summary>
    public static string Sentences(params IEnumerable<string> sentences) =>
        string.Join(AppState.CustomerLang == "ja_JP" ? "" : " ", sentences.Where(sentence => sentence != ""));
}
