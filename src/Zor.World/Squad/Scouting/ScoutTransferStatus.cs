namespace Zor.World;

/// <summary>Whether the players that a scout looks for are for sale.</summary>
public enum ScoutTransferStatus
{
    ANY = 0,
    NOT_LISTED = 1,
    LOAN_LISTED = 2,
    TRANSFER_LISTED = 3,
    FREE_AGENT = 4,
}
