namespace Zor.World;

/// <summary>The companies that put money into new clubs.</summary>
public static class InvestorData
{
    public static readonly string[] InvestorNames = ["Harrowgate Capital", "Silverbank Ventures", "Meridian & Sons"];

    public static readonly string[] InvestorImages =
    [
        "InvestorImages/Invest_logo_1",
        "InvestorImages/Invest_logo_2",
        "InvestorImages/Invest_logo_3",
    ];
}
