namespace Zor.World;

/// <summary>What the user's club earned and spent in a week, or in a longer time.</summary>
public class BalanceSheet
{
    /// <summary>By how much the costs that follow the wages exceed their lowest level in a usual week, as a share of the wages.</summary>
    public const double UsualExtra = 0.01;

    /// <summary>The first day of that week or time.</summary>
    public DateTime Date { get; set; }

    public double PlayerWages { get; set; }
    public double SeasonTicketReceipts { get; set; }
    public double TVRevenue { get; set; }
    public double Sponsor { get; set; }
    public double Merchandise { get; set; }
    public double Hospitality { get; set; }
    public double GateReceipts { get; set; }
    public double CashInjection { get; set; }
    public double TransfersIn { get; set; }
    public double PrizeMoney { get; set; }
    public double OtherIncome { get; set; }
    public double GroundMaintenance { get; set; }
    public double TransfersOut { get; set; }
    public double OtherOutgoings { get; set; }
    public double StaffWages { get; set; }
    public double TrainingGround { get; set; }
    public double YouthAcademy { get; set; }
    public double Administration { get; set; }
    public double Overheads { get; set; }

    /// <summary>The income without player sales, prizes and gifts.</summary>
    public double UsualIncome => Merchandise + Hospitality + GateReceipts + SeasonTicketReceipts + Sponsor + TVRevenue + OtherIncome;

    /// <summary>The income on which the club pays tax.</summary>
    public double TaxedIncome => UsualIncome + PrizeMoney + TransfersIn;

    public double TotalIncome => TaxedIncome + CashInjection;

    public double UsualOutgoings =>
        GroundMaintenance + PlayerWages + OtherOutgoings + StaffWages + TrainingGround + YouthAcademy + Administration + Overheads;

    public double TotalOutgoings => UsualOutgoings + TransfersOut;

    public void AddSheet(BalanceSheet balanceSheet) => Add(balanceSheet, 1);

    public void TakeSheet(BalanceSheet balanceSheet) => Add(balanceSheet, -1);

    /// <summary>Adds the wages, and the running costs that follow from them.</summary>
    /// <param name="payroll">The wages of all employees who are not players.</param>
    /// <param name="staff">The part of the payroll that goes to coaches, scouts and physios; the office gets the rest.</param>
    /// <param name="extra">By which share of the wages each of the running costs is higher than its lowest level.</param>
    public void UpdateWageBill(double wageBill, double payroll, double staff, double extra)
    {
        PlayerWages += wageBill;
        StaffWages += staff;
        TrainingGround += (0.01 + extra) * wageBill;
        YouthAcademy += (0.02 + extra) * wageBill;
        Administration += payroll - staff + (0.005 + extra) * wageBill;
        Overheads += (0.003 + extra) * wageBill;
    }

    private void Add(BalanceSheet other, int times)
    {
        PlayerWages += times * other.PlayerWages;
        SeasonTicketReceipts += times * other.SeasonTicketReceipts;
        TVRevenue += times * other.TVRevenue;
        Sponsor += times * other.Sponsor;
        Merchandise += times * other.Merchandise;
        Hospitality += times * other.Hospitality;
        GateReceipts += times * other.GateReceipts;
        CashInjection += times * other.CashInjection;
        TransfersIn += times * other.TransfersIn;
        PrizeMoney += times * other.PrizeMoney;
        OtherIncome += times * other.OtherIncome;
        GroundMaintenance += times * other.GroundMaintenance;
        TransfersOut += times * other.TransfersOut;
        OtherOutgoings += times * other.OtherOutgoings;
        StaffWages += times * other.StaffWages;
        TrainingGround += times * other.TrainingGround;
        YouthAcademy += times * other.YouthAcademy;
        Administration += times * other.Administration;
        Overheads += times * other.Overheads;
    }
}
