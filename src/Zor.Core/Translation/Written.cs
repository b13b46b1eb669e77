namespace Zor.Core;

/// <summary>Percentages, lists and sentences as the language in force writes them.</summary>
public static class Written
{
    /// <summary>Nobody sees it. Figures and signs beside it stand as they do between Arabic letters.</summary>
    public const string FromTheRight = "\u200F";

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
                "ar_EG" => "،" + FromTheRight + " ",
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

    /// <summary>What a match ended with: 2–1, and 2:1 or 2 x 1 where people write it so.</summary>
    /// <param name="dash">Letters have a short one.</param>
    public static string Score(int home, int away, char dash = '–') =>
        AppState.CustomerLang switch
        {
            "de_DE" or "pl_PL" or "ru_RU" => $"{home}:{away}",
            "pt_BR" => $"{home}\u00A0x\u00A0{away}",
            // The home side is named first, so its goals stand on the right.
            "ar_EG" => FromTheRight + home + FromTheRight + dash + FromTheRight + away + FromTheRight,
            // No line ends between the two numbers.
            _ => $"{home}{dash}\u2060{away}",
        };

    /// <summary>From one sum to another, which stand in the order in which one reads.</summary>
    public static string Range(string least, string most)
    {
        string mark = Constants.usingRTL ? FromTheRight : "";
        return $"{least}{mark} – {mark}{most}";
    }

    /// <summary>What somebody says, between the marks that the language puts round it.</summary>
    public static string Spoken(string words) => Translation.GetText("spoken-words", ("Words", words));

    /// <summary>Sentences that follow each other; empty ones are left out, and a label before another gets its full stop.</summary>
    public static string Sentences(params IEnumerable<string> sentences)
    {
        var (end, gap) = AppState.CustomerLang switch
        {
            "ja_JP" => ("。", ""),
            "th_TH" => ("", " "),
            _ => (".", " "),
        };
        return sentences
            .Where(sentence => sentence != "")
            .Aggregate(
                "",
                (text, next) =>
                    text
                    + (
                        text == "" ? ""
                        : char.IsLetterOrDigit(text[^1]) ? end + gap
                        : gap
                    )
                    + next
            );
    }
}
