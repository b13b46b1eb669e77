namespace Zor.Desktop;

/// <summary>The words on a store's products, such as what is special about a price.</summary>
public static class StoreBanner
{
    [TextFamily("", "most-popular", "sale")]
    public static string Of(ShopScreenItem item)
    {
        string percent = item.ExtraAmount.TrimEnd('%');
        return (item.InfoBanner, percent) switch
        {
            ("", "") => "",
            ("", _) => Translation.GetText("more-for-a-credit", ("Percent", percent)),
            ("best-value", "") => Translation.GetText("best-value-plain"),
            ("best-value", _) => Translation.GetText("best-value", ("Percent", percent)),
            _ => Translation.GetText(TextKey.Unchecked(item.InfoBanner)),
        };
    }
}
