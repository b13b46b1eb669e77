namespace Zor.World;

/// <summary>Whether the players searched for are for sale.</summary>
public enum eTransferSearchStatus
{
    Any = 0,
    NotListed = 1,
    Listed = 2,
    LoanListed = 3,
    FreeAgent = 4,
}
