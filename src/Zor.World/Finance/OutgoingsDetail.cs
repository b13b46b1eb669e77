namespace Zor.World;

/// <summary>Where a season's money goes.</summary>
public sealed class OutgoingsDetail
{
    public OutgoingsDetail(List<BalanceSheet> sheets, BalanceSheet latest)
    {
        foreach (var sheet in sheets)
        {
            PlayerWages += sheet.PlayerWages;
            StaffWages += sheet.StaffWages;
            Grounds += sheet.GroundMaintenance;
            Training += sheet.TrainingGround;
            Youth += sheet.YouthAcademy;
            Transfers += sheet.TransfersOut;
            Admin += sheet.Administration;
            Overhead += sheet.Overheads;
            Other += sheet.OtherOutgoings;
        }
        WeeklyOutgoings = latest.TotalOutgoings;
        SeasonOutgoings = PlayerWages + StaffWages + Grounds + Training + Youth + Transfers + Admin + Overhead + Other;
    }

    public double PlayerWages { get; }
    public double StaffWages { get; }
    public double Grounds { get; }
    public double Training { get; }
    public double Youth { get; }
    public double Transfers { get; }
    public double Admin { get; }
    public double Overhead { get; }
    public double Other { get; }
    public double WeeklyOutgoings { get; }
    public double SeasonOutgoings { get; }
}
