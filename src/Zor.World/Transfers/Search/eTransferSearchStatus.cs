namespace Zor.World;

/// <summary>Whether a player must be for sale to be found.</summary>
public enum eTransferSearchStatus
{
    Any = 0,
    NotListed = 1,
    Listed = 2,
    LoanListed = 3,
    FreeAgent = 4,
}
