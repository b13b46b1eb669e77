namespace Zor.World;

public sealed partial class ManagedClub
{
    /// <summary>The state takes a season's profit divided by this number.</summary>
    public const int ProfitTaxRate = 4;

    public const double IncomeTaxCap = 1500000.0;
    public const int IncomeTaxRate = 10;

    /// <summary>For how many weeks of the summer the tickets of the coming season are sold.</summary>
    public const int WeeksOfTicketSales = 7;

    /// <summary>Opens a new week in the books: wages and running costs go out, shop and tickets come in.</summary>
    /// <remarks>A week without a match ahead sells some of the tickets of the coming season.</remarks>
    public void WeeklyBalanceSheetUpdate()
    {
        var game = Game.GetInstance();
        var club = Club;
        var sheet = NewWeek(club, game.Random.GetRand() % 3 * World.BalanceSheet.UsualExtra);
        BalanceSheet.Add(sheet);
        double spending = sheet.TotalOutgoings;
        Balance -= spending;
        AnalyticsController.LogCashOutEvent(spending, "weeklyExpenses");
        UpdateRevenueAmounts();

        double mood = game.Random.GetRand() % 5 * 0.01 - 0.02;
        float gate = Economy.CalcClubTicketPricePrecise(club, true) * club.Attendance;
        double spentByFans = (mood + 0.15) * gate;
        sheet.Merchandise =
            UserManagerProfileController.ApplyAttributeModifier(
                ManagerAttributes.Merchandise,
                spentByFans * (1 + Facilities.GetClubzoneRevenueIncrease(FacilitiesConstants.CLUB_MERCHANDISE))
            )
            / 100
            * FinanceConfig.MerchSplit;
        sheet.Hospitality =
            spentByFans
            * (1 + Facilities.GetClubzoneRevenueIncrease(FacilitiesConstants.CLUB_HOSPITALITY))
            / 100
            * FinanceConfig.HospitalitySplit;
        Balance += sheet.Merchandise + sheet.Hospitality;
        if (FixtureListHelpers.GetNextFixtureForTeam(ClubID, GameMode.Club) != null)
        {
            sheet.OtherIncome = (mood + Economy.OtherOfWeek) * gate;
            Balance += sheet.OtherIncome;
            PayIncomeTax(sheet);
        }
        else
        {
            sheet.SeasonTicketReceipts = Economy.CalcSeasonTicketSales(club) / WeeksOfTicketSales;
            sheet.TVRevenue = TvMoney;
            Balance += sheet.SeasonTicketReceipts + TvMoney;
        }
        CurrentBalanceSheet++;
    }

    /// <summary>Ticket price and television money follow the strength of the club.</summary>
    public void UpdateRevenueAmounts()
    {
        TicketPrice = Economy.CalcClubTicketPrice(Club, true);
        TvMoney = Economy.CalcWeeklyTvMoney(Club, true);
    }

    /// <summary>Notes the balance on the last day of a month, once.</summary>
    public void UpdateBalanceLog()
    {
        var today = Game.GetInstance().CurrentDate;
        if (today.Day == DateTime.DaysInMonth(today.Year, today.Month))
            BalanceLog.TryAdd(today.Month, Balance);
    }

    private static BalanceSheet NewWeek(Club club, double extra)
    {
        int wages = club.PlayerWages;
        var week = new BalanceSheet { Date = Game.GetInstance().CurrentDate };
        week.UpdateWageBill(wages, Staff.GetPayroll(wages), club.StaffWages, extra);
        return week;
    }

    private void PayIncomeTax(BalanceSheet sheet)
    {
        var game = Game.GetInstance();
        if (game.getIncome() <= IncomeTaxCap)
            return;
        double tax = game.getWeekIncome() / IncomeTaxRate;
        sheet.Administration += tax;
        Balance -= tax;
        AnalyticsController.LogCashOutEvent(tax, "incomeTax");
    }
}
