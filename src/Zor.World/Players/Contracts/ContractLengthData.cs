namespace Zor.World;

/// <summary>How much patience another contract length than the one demanded costs.</summary>
public sealed class ContractLengthData
{
    public List<ContractLengthEntry> Data { get; set; } = [];

    public double GetModifier(int desiredContractLength, int offeredContractLength) =>
        Data.Find(entry => entry.ID == desiredContractLength)?.Table.GetModifier(offeredContractLength) ?? 0;
}
