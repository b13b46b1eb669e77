namespace Zor.World;

/// <remarks>The user cannot negotiate yet, and no loan ends with a purchase.</remarks>
public partial class TransferBid
{
    public void SetContractNegotiationType() => Type = playerData.HasClub ? eType.NewContract : eType.FreeAgent;

    public void CreateLoanToBuyTransfer(TransferBase loanBase) => Copy(loanBase);
}

public partial class ContractInfo
{
    public void AddNegotiation(Negotiation negotiation) => NegotiationCount++;
}
