namespace Zor.World;

/// <remarks>Every amount that is booked here is also paid or received.</remarks>
public sealed partial class ManagedClub
{
    /// <summary>The week that is being booked, or the last one there is.</summary>
    public BalanceSheet currentBalanceSheet() => BalanceSheet[Math.Min(CurrentBalanceSheet, BalanceSheet.Count - 1)];

    /// <summary>Null before the books are open.</summary>
    public BalanceSheet? FindCurrentBalanceSheet() => BalanceSheet.ElementAtOrDefault(CurrentBalanceSheet);

    /// <summary>Whether the club has this amount. Parts of a unit of money do not count.</summary>
    public bool CanPay(double amount) => Math.Round(Balance) >= amount;

    public void PayPlayerSigninFee(int signingFee) => Spend(signingFee, "playerSigningFee");

    public void DeductSigningFeeAmount(int amount) => Spend(amount, "signingFee");

    public void AddTransferInAmount(int amount)
    {
        currentBalanceSheet().TransfersIn += amount;
        Balance += amount;
    }

    /// <summary>Pays for a transfer. A fee below 0 is money that the club gets back; it is not booked as an expense.</summary>
    public void PayPlayerTransferFee(int amount, int signingFee)
    {
        currentBalanceSheet().TransfersOut += Math.Max(amount, 0) + Math.Max(signingFee, 0);
        Balance -= amount + signingFee;
        AnalyticsController.LogCashOutEvent(amount + signingFee, "transferFee");
    }

    public void UpdateContCupBalanceSheet(int prizeMoney, int compid) => Add(ContinentalCupPrizeMoney, prizeMoney, compid);

    public void UpdateDomCupBalanceSheet(int prizeMoney, int compid) => Add(DomesticCupPrizeMoney, prizeMoney, compid);

    private static void Add(OrderedDictionary<int, int> account, int prizeMoney, int competition) =>
        account[competition] = account.GetValueOrDefault(competition) + prizeMoney;

    private void Spend(int amount, string purpose)
    {
        currentBalanceSheet().TransfersOut += amount;
        Balance -= amount;
        AnalyticsController.LogCashOutEvent(amount, purpose);
    }
}
