using System.Globalization;

namespace Zor.World;

/// <summary>A sale that comes back every year.</summary>
public sealed class SeasonalShopOfferData
{
    private const string DayFormat = "MM-dd";

    /// <summary>The key of its name.</summary>
    public string Header { get; set; } = "";

    /// <summary>Its first and last day, as month and day.</summary>
    public string From { get; set; } = "";

    public string To { get; set; } = "";

    /// <summary>The bundle that costs less.</summary>
    public string ProductID { get; set; } = "";

    public int Percent { get; set; }

    /// <summary>The last day of the sale that is on.</summary>
    public DateTime LastDay(DateTime today) => DateTime.ParseExact($"{today.Year}-{To}", "yyyy-" + DayFormat, CultureInfo.InvariantCulture);

    public bool IsOn(DateTime today)
    {
        string now = today.ToString(DayFormat, CultureInfo.InvariantCulture);
        return string.CompareOrdinal(From, now) <= 0 && string.CompareOrdinal(now, To) <= 0;
    }
}
