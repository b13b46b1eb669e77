namespace Zor.World;

public partial class Game
{
    /// <summary>What the user's club has earned this season.</summary>
    public double getIncome() => CurrentManagedClub.BalanceSheet.Sum(sheet => sheet.TaxedIncome);

    /// <summary>What it earned last week, without the sponsor; 0 before the second week.</summary>
    public double getWeekIncome() => CurrentManagedClub.BalanceSheet is [.., var last, _] ? last.TaxedIncome - last.Sponsor : 0;
}
