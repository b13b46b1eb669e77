namespace Zor.World;

/// <summary>Dates of a model season, written as "yyyy-MM-dd" whatever the calendar of the user.</summary>
public static class TemplateDate
{
    public const string Format = "yyyy-MM-dd";

    public static DateTime Parse(string text) => DateTime.ParseExact(text, Format, CultureInfo.InvariantCulture);

    public static string ToText(DateTime date) => date.ToString(Format, CultureInfo.InvariantCulture);
}
