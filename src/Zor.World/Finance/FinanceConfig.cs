namespace Zor.World;

/// <summary>The scale of the money in football.</summary>
public static class FinanceConfig
{
    public const double TicketPriceBaseValue = 1.4e12;
    public const double SponsorshipBaseValue = 6e7;
    public const double TVMoneyBaseValue = 5e7;
    public const double LeagueBaseValue = 1.6e8;
    public const double CupBaseValue = 3.8e7;

    /// <summary>The shares of what fans spend, in percent.</summary>
    public const int MerchSplit = 60;
    public const int HospitalitySplit = 40;
}
