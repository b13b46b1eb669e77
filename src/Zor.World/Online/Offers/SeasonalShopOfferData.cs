using System.Globalization;

namespace Zor.World;

/// <summary>A sale that comes back every year.</summary>
public sealed class SeasonalShopOfferData
{
    private const string DayFormat = "MM-dd";

    /// <summary>The text key of its name.</summary>
    public string Header { get; set; } = "";

    /// <summary>Its first and last day, as month and day. It may go on into the next year.</summary>
    public string From { get; set; } = "";

    public string To { get; set; } = "";

    /// <summary>The bundle that is cheaper during the sale.</summary>
    public string ProductID { get; set; } = "";

    public int Percent { get; set; }

    /// <summary>The last day of the sale that is running.</summary>
    public DateTime LastDay(DateTime today)
    {
        int year = CrossesYears && string.CompareOrdinal(To, DayOf(today)) < 0 ? today.Year + 1 : today.Year;
        return DateTime.ParseExact($"{year:0000}-{To}", "yyyy-" + DayFormat, CultureInfo.InvariantCulture);
    }

    public bool IsOn(DateTime today)
    {
        bool hasBegun = string.CompareOrdinal(From, DayOf(today)) <= 0,
            isNotOver = string.CompareOrdinal(DayOf(today), To) <= 0;
        return CrossesYears ? hasBegun || isNotOver : hasBegun && isNotOver;
    }

    private bool CrossesYears => string.CompareOrdinal(From, To) > 0;

    private static string DayOf(DateTime date) => date.ToString(DayFormat, CultureInfo.InvariantCulture);
}
