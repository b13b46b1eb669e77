namespace Zor.World;

/// <summary>The details of a message about a player. Saves only keep the player and the clubs; the rest fills the text.</summary>
public sealed class PlayerMessage
{
    public int PlayerId { get; set; }

    public short ClubID { get; set; } = -1;

    public short ClubID2 { get; set; } = -1;

    /// <summary>The amount of a bid.</summary>
    public float Value { get; set; } = -1;

    public bool IsConcernType { get; set; }

    public bool IsEventType { get; set; }

    public int EventID { get; set; }

    public short ClubFromID { get; set; } = -1;

    public short ClubToID { get; set; } = -1;

    public DateTime MessageDate { get; set; }

    public Injury? PlayerInjury { get; set; }

    public TransferBid? MessageTransfer { get; set; }

    public PendingTransfer? MessagePendingTransfer { get; set; }

    public BanMessage? MessageBan { get; set; }

    public LoanBid? MessageLoan { get; set; }

    /// <summary>The player's answer to a contract offer.</summary>
    public ContractMessage? Contract { get; set; }

    /// <summary>The answer to a loan bid.</summary>
    public eBidStatus Status { get; set; }
}
