namespace Zor.World;

/// <summary>How a sponsor is shown.</summary>
public static class SponsorUIData
{
    private const string Banners = "DUVSponsors/KitBanners/";

    public static string GetName(int id) => id is >= 1 and <= Sponsor.TotalSponsors ? ((SponsorName)id).ToString() : "UNKNOWN";

    public static string GetLogoFileName(int id) => Banners + GetName(id);
}
