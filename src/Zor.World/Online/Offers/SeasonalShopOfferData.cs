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

    public bool IsOn(DateTime today)
    {
        string now = today.ToString(DayFormat, CultureInfo.InvariantCulture);
        return string.CompareOrdinal(From, now) <= 0 && string.CompareOrdinal(now, To) <= 0;
    }
}
