namespace Zor.World;

/// <summary>A club's bid for a player.</summary>
public partial class TransferBid : TransferBase
{
    public eBidStatus Processed { get; set; }
}
