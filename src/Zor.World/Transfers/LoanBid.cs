namespace Zor.World;

/// <summary>A club's wish to borrow a player.</summary>
public sealed class LoanBid : TransferBase
{
    public eBidStatus Processed { get; set; }

    /// <summary>In days.</summary>
    public short Duration { get; set; }

    /// <summary>The terms that the player is offered, once there are any.</summary>
    public ContractInfo? Contract { get; set; }
}
