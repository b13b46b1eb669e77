namespace Zor.World;

public sealed partial class ManagedClub
{
    private const int MonthsOfYear = 12;
    private const int WeeksOfYear = 52;
    private const int DaysWithoutPayment = 7;

    /// <summary>Sponsors make offers once a season to a club without a deal.</summary>
    public bool ShouldGenerateSponsors =>
        AvailableSponsors.Count == 0 || CurrentSponsor.ID == 0 && SponsorSeasonID != Game.GetInstance().g_season.FindCurrentSeasonID();

    /// <summary>
    /// Lets sponsors make their offers by themselves, so that it does not matter when the user looks at them. The career's random numbers
    /// stay as they were.
    /// </summary>
    public void HearSponsors()
    {
        if (!ShouldGenerateSponsors)
            return;
        var random = Game.GetInstance().Random;
        int seed = random.GetSeed();
        GenerateSponsors();
        random.SetSeed(seed);
    }

    public void GenerateSponsors()
    {
        SponsorSeasonID = Game.GetInstance().g_season.FindCurrentSeasonID();
        AvailableSponsors = [];
        for (int id = 1; id <= Sponsor.TotalSponsors; id++)
        {
            var offer = new Sponsor();
            offer.GenerateSponsor(id);
            AvailableSponsors.Add(offer);
        }
    }

    /// <summary>Ends a deal whose time is over, and reminds the user: a club without a sponsor loses a great deal of money.</summary>
    /// <returns>Whether a deal has ended.</returns>
    public bool CheckSponsorContract()
    {
        if (CurrentSponsor.ID == 0 || Game.GetInstance().CurrentDate < DateSponsorTaken.AddYears(CurrentSponsor.Seasons))
            return false;
        CurrentSponsor = new Sponsor();
        TasklistManager.CreateTask(TaskType.SignSponsor, false, Constants.CLUBZONE_REPORTS_SCREEN);
        return true;
    }

    /// <summary>Puts a sponsor on the shirts. The first instalment arrives at once.</summary>
    public void SignSponsor(Sponsor sponsor)
    {
        CurrentSponsor = sponsor;
        DateSponsorTaken = Game.GetInstance().CurrentDate;
        TasklistManager.RemoveTask(TaskType.SignSponsor);
        PaySponsorMoney();
        AnnounceSponsor();
        AnalyticsController.LogEvent(
            "clubZoneSponsor",
            ("sponsorName", SponsorUIData.GetName(sponsor.ID)),
            ("sponsorDuration", $"{sponsor.Seasons} Seasons")
        );
    }

    private void AnnounceSponsor()
    {
        var (id, end, isShort) = (CurrentSponsor.ID, DateSponsorTaken.AddYears(CurrentSponsor.Seasons), CurrentSponsor.Seasons == 1);
        int paymentsToCome = MonthsOfYear * CurrentSponsor.Seasons - 1;
        if (CurrentSponsor.PaymentMethod == Sponsor.PaymentType.Monthly && isShort)
            MessageManager.SponsorDealSingleSeasonMonthly(id, end, paymentsToCome, GetMonthlySponsorMoney(), DateSponsorTaken);
        else if (CurrentSponsor.PaymentMethod == Sponsor.PaymentType.Monthly)
            MessageManager.SponsorDealMultiSeasonMonthly(id, end, GetMonthlySponsorMoney(), paymentsToCome);
        else if (isShort)
            MessageManager.SponsorDealSingleSeasonLumpSum(id, end, GetAnnualSponsorMoney());
        else
            MessageManager.SponsorDealMultiSeasonLumpSum(id, end, GetAnnualSponsorMoney(), NextSponsorPayment);
    }

    /// <summary>
    /// Whether an instalment is due. Short months and the hours of the day move them a little, so that one too many would find room in the
    /// last days of the deal.
    /// </summary>
    public bool ShouldPaySponsorMoney() =>
        CurrentSponsor.ID != 0
        && Game.GetInstance().CurrentDate >= NextSponsorPayment
        && Game.GetInstance().CurrentDate < DateSponsorTaken.AddYears(CurrentSponsor.Seasons).AddDays(-DaysWithoutPayment);

    /// <summary>Receives a payment and sets the day of the next one.</summary>
    public void PaySponsorMoney()
    {
        var today = Game.GetInstance().CurrentDate;
        (int amount, NextSponsorPayment) = CurrentSponsor.PaymentMethod switch
        {
            Sponsor.PaymentType.Weekly => (GetWeeklySponsorMoney(), today.AddDays(7)),
            Sponsor.PaymentType.Monthly => (GetMonthlySponsorMoney(), today.AddMonths(1)),
            Sponsor.PaymentType.Annual => (GetAnnualSponsorMoney(), today.AddYears(1)),
            _ => (0, NextSponsorPayment),
        };
        currentBalanceSheet().Sponsor += amount;
        Balance += amount;
    }

    public int GetAnnualSponsorMoney() => CurrentSponsor.GetPerSeasonAmount();

    public int GetMonthlySponsorMoney() => GetAnnualSponsorMoney() / MonthsOfYear;

    public int GetWeeklySponsorMoney() => GetAnnualSponsorMoney() / WeeksOfYear;
}
