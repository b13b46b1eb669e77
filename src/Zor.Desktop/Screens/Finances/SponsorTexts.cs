namespace Zor.Desktop;

/// <summary>What sponsors offer, in words.</summary>
public static class SponsorTexts
{
    private const int MonthsOfYear = 12;
    private const int WeeksOfYear = 52;

    /// <summary>The amount of each payment, and how often it is paid.</summary>
    public static string Instalment(Sponsor sponsor)
    {
        int season = sponsor.GetPerSeasonAmount();
        (int amount, TextKey rhythm) = sponsor.PaymentMethod switch
        {
            Sponsor.PaymentType.Monthly => (season / MonthsOfYear, "amount-a-month"),
            Sponsor.PaymentType.Annual => (season, "amount-a-season"),
            _ => (season / WeeksOfYear, "amount-a-week"),
        };
        return Translation.GetText(rhythm, ("Amount", MonetaryHelpers.GetValueTextPrecise(amount, true)));
    }

    /// <summary>The length of the contract, the amount of each payment, and the total.</summary>
    public static Fact[] Facts(Sponsor sponsor) =>
        [
            new(Translation.GetText("duration"), Counted.Seasons(sponsor.Seasons)),
            new(Translation.GetText("instalments"), Instalment(sponsor)),
            new(
                Translation.GetText("total"),
                MonetaryHelpers.GetValueTextPrecise((double)sponsor.GetPerSeasonAmount() * sponsor.Seasons, true)
            ),
        ];

    public static string Terms(Sponsor sponsor) =>
        Written.List([
            Counted.Seasons(sponsor.Seasons),
            Translation.GetText(
                sponsor.PaymentMethod switch
                {
                    Sponsor.PaymentType.Monthly => "paid-monthly",
                    Sponsor.PaymentType.Annual => "paid-each-season",
                    _ => "paid-weekly",
                }
            ),
        ]);
}
