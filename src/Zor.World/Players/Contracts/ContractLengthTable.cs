namespace Zor.World;

/// <summary>The patience that each offered contract length costs.</summary>
public sealed class ContractLengthTable
{
    public double OneYear { get; set; }
    public double TwoYears { get; set; }
    public double ThreeYears { get; set; }
    public double FourYears { get; set; }
    public double FiveYears { get; set; }

    public double GetModifier(int contractLength) =>
        contractLength switch
        {
            1 => OneYear,
            2 => TwoYears,
            3 => ThreeYears,
            4 => FourYears,
            5 => FiveYears,
            _ => 0,
        };
}
