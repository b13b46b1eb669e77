namespace Zor.Core;

/// <summary>How languages arrange a date. Code names the English shape, such as "dddd d MMMM"; German makes "dddd, d. MMMM" of it and Japanese "M月d日dddd".</summary>
internal static class DateShapes
{
    /// <param name="english">Weekday, day, month and year in this order, each of which can be left out but the month.</param>
    /// <param name="isFirst">Whether the day is the first of a month, which many languages write differently: "1er" in French.</param>
    public static string In(string language, string english, bool isFirst = false)
    {
        if (language == Translation.DefaultLanguage)
            return english;
        // Only English writes short dates with a leading zero.
        var parts = english.Replace("dd MMM", "d MMM", StringComparison.Ordinal).Split(' ');
        string month = parts.First(part => part[0] == 'M'),
            day = parts.FirstOrDefault(part => part == "d") ?? "",
            weekday = parts.FirstOrDefault(part => part.StartsWith("ddd", StringComparison.Ordinal)) ?? "";
        // Short dates have neither prepositions nor commas.
        bool isLong = month == "MMMM";
        string date = DayAndMonth(language, day, month, isLong, isFirst);
        if (parts[^1] == "yyyy")
            date = WithYear(language, date, isLong);
        return weekday == "" ? date : WithWeekday(language, weekday, date, isLong);
    }

    private static string DayAndMonth(string language, string day, string month, bool isLong, bool isFirst) =>
        language switch
        {
            "ja_JP" => day == "" ? "M月" : "M月d日",
            "ko_KR" => day == "" ? "M월" : "M월 d일",
            _ when day == "" => month,
            "de_DE" => $"{day}. {month}",
            "fr_FR" when isFirst => $"{day}'er' {month}",
            "el_GR" when isFirst && isLong => $"{day}'η' {month}",
            "it_IT" when isFirst && isLong => $"{day}'º' {month}",
            "pt_BR" when isFirst && isLong => $"{day}'º de' {month}",
            "es_ES" or "pt_PT" or "pt_BR" when isLong => $"{day} 'de' {month}",
            _ => $"{day} {month}",
        };

    private static string WithYear(string language, string date, bool isLong) =>
        language switch
        {
            "ja_JP" => "yyyy年" + date,
            "ko_KR" => "yyyy년 " + date,
            "es_ES" or "pt_PT" or "pt_BR" when isLong => date + " 'de' yyyy",
            _ => date + " yyyy",
        };

    private static string WithWeekday(string language, string weekday, string date, bool isLong) =>
        language switch
        {
            "ja_JP" => isLong ? date + weekday : $"{date}({weekday})",
            "ko_KR" => isLong ? $"{date} {weekday}" : $"{date} ({weekday})",
            "tr_TR" => $"{date} {weekday}",
            "th_TH" when isLong => $"{weekday}ที่ {date}",
            "fr_FR" or "it_IT" or "nl_NL" or "el_GR" => $"{weekday} {date}",
            "ar_EG" => $"{weekday}، {date}",
            _ => isLong ? $"{weekday}, {date}" : $"{weekday} {date}",
        };
}
