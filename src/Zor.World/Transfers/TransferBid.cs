namespace Zor.World;

/// <summary>A club's bid for a player.</summary>
public partial class TransferBid : TransferBase
{
    public eBidStatus Processed { get; set; }

    /// <summary>The terms that the player is offered, once there are any.</summary>
    public ContractInfo? ContractInfo { get; set; }

    public short NegotiationCount { get; set; }

    /// <summary>What the selling club would take.</summary>
    public int SuggestedAmount { get; set; }
}
