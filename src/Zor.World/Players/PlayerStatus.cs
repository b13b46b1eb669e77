namespace Zor.World;

/// <summary>The statuses that a player can have for a while, the most urgent first.</summary>
public enum PlayerStatus
{
    TransferBid,
    OnLoan,
    LoanBid,
    Injured,
    Unavailable,
    International,
    Suspended,
    TransferListed,
    LoanListed,
    Unhappy,
}
