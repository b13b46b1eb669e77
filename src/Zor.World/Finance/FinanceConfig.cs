namespace Zor.World;

/// <summary>The numbers that set the level of prices and incomes in the game.</summary>
public sealed class FinanceConfig : DebugDataController
{
    public static double TicketPriceBaseValue = 1.4e12;
    public static double SponsorshipBaseValue = 6e7;
    public static double TVMoneyBaseValue = 5e7;
    public static double LeagueBaseValue = 1.6e8;
    public static double CupBaseValue = 3.8e7;

    /// <summary>The shares of what fans spend, in percent.</summary>
    public static int MerchSplit = 60;
    public static int HospitalitySplit = 40;
}
