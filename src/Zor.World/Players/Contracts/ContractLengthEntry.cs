namespace Zor.World;

/// <summary>What each offer costs a player who demands one contract length.</summary>
public sealed class ContractLengthEntry
{
    /// <summary>The length in years.</summary>
    public int ID { get; set; }

    public ContractLengthTable Table { get; set; } = new();
}
