namespace Zor.World;

/// <summary>What is to be told about a player for a while, the most pressing first.</summary>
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
