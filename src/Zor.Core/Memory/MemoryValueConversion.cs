namespace Zor.Core;

/// <summary>Writes a number of bytes in a readable form.</summary>
public static class MemoryValueConversion
{
    public const long OneKb = 1024;
    public const long OneMb = OneKb * 1024;
    public const long OneGb = OneMb * 1024;
    public const long OneTb = OneGb * 1024;

    public static string ToPrettySize(int value, int decimalPlaces = 0) => ToPrettySize((long)value, decimalPlaces);

    /// <summary>Uses the largest unit of which there is more than one after rounding. Gigabytes are not used.</summary>
    public static string ToPrettySize(long value, int decimalPlaces = 0)
    {
        double tera = Math.Round((double)value / OneTb, decimalPlaces);
        double mega = Math.Round((double)value / OneMb, decimalPlaces);
        double kilo = Math.Round((double)value / OneKb, decimalPlaces);
        var (number, unit) =
            tera > 1 ? (tera, "Tb")
            : mega > 1 ? (mega, "Mb")
            : kilo > 1 ? (kilo, "Kb")
            : (value, "B");
        return number.ToString(AppState.Culture) + unit;
    }
}
