namespace Zor.World;

/// <summary>Whether the user can bid for a player, and why not.</summary>
public enum CanTransferBid
{
    RetiringSoon = 0,
    TransferBanned = 1,
    FreeAgent = 2,
    CantSpare = 3,
    Allowed = 4,
    TooImportant = 5,
}
