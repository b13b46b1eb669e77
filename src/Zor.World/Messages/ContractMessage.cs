namespace Zor.World;

/// <summary>Why a player has turned a contract down.</summary>
public sealed class ContractMessage
{
    public eContractRejectReason RejectReason { get; set; }

    /// <summary>The club that he prefers; 0 for none.</summary>
    public short PreferredClub { get; set; }

    public int DemandedWages { get; set; }
}
