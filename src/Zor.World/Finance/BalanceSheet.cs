namespace Zor.World;

/// <summary>What the user's club earned and spent in a week.</summary>
public partial class BalanceSheet
{
    public int TransfersOut { get; set; }
}
