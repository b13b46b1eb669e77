namespace Zor.Core;

/// <summary>Writes percentages, lists, scores and sentences by the rules of the present language.</summary>
public static class Written
{
    /// <summary>An invisible mark. Numbers and signs next to it are placed as between Arabic letters.</summary>
    public const string FromTheRight = "\u200F";

    private const int SignBehindABlank = 0,
        SignInFront = 2;

    /// <summary>25%, "25 %" in French and "%25" in Turkish.</summary>
    public static string Percent(IFormattable number, string? format = null)
    {
        string figure = number.ToString(format, AppState.Culture);
        // A number that is rounded to zero has no minus sign.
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

    /// <summary>The number format for whole percentages.</summary>
    public static string PercentFormat =>
        AppState.Culture.NumberFormat.PercentPositivePattern switch
        {
            SignBehindABlank => "0'\u00A0%'",
            SignInFront => "'%'0",
            _ => "0'%'",
        };

    /// <summary>A list with commas. Lists within a sentence end with the text "list-and" instead.</summary>
    public static string List<T>(IEnumerable<T> parts) =>
        string.Join(
            AppState.CustomerLang switch
            {
                "ja_JP" => "、",
                // The mark keeps names in Latin letters in the right order.
                "ar_EG" => "،" + FromTheRight + " ",
                _ => ", ",
            },
            parts
        );

    /// <summary>A label and its value: "Width: normal". French puts a space before the colon, and Japanese has a wide one.</summary>
    public static string Named(string name, string value) =>
        name
        + AppState.CustomerLang switch
        {
            "fr_FR" => "\u00A0: ",
            "ja_JP" => "：",
            _ => ": ",
        }
        + value;

    /// <summary>A text with the exclamation mark of the language, which Spanish also puts in front and French behind a space.</summary>
    public static string Exclaimed(string words) =>
        AppState.CustomerLang switch
        {
            "es_ES" => $"¡{words}!",
            "fr_FR" => words + "\u00A0!",
            "ja_JP" => words + "！",
            _ => words + "!",
        };

    /// <summary>The score of a match: 2–1, or 2:1 and 2 × 1 in some languages.</summary>
    /// <param name="dash">The dash between the numbers; messages use a short one.</param>
    public static string Score(int home, int away, char dash = '–') =>
        AppState.CustomerLang switch
        {
            "de_DE" or "pl_PL" or "ru_RU" => $"{home}:{away}",
            "pt_BR" => $"{home}\u00A0×\u00A0{away}",
            // Arabic is read from the right, and the home side comes first, so its goals are on the right.
            "ar_EG" => FromTheRight + home + FromTheRight + dash + FromTheRight + away + FromTheRight,
            // The mark keeps both numbers on the same line.
            _ => $"{home}{dash}\u2060{away}",
        };

    /// <summary>A range of two amounts, in the order of reading.</summary>
    public static string Range(string least, string most)
    {
        string mark = Constants.usingRTL ? FromTheRight : "";
        return $"{least}{mark} – {mark}{most}";
    }

    /// <summary>Words that somebody says, in the quotation marks of the language.</summary>
    public static string Spoken(string words) => Translation.GetText("spoken-words", ("Words", words));

    /// <summary>Joins sentences and leaves out empty ones. A text without a full stop gets one if another sentence follows.</summary>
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
                        : Helpers.IsOfWord(text[^1]) ? end + gap
                        : gap
                    )
                    + next
            );
    }
}
