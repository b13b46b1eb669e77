namespace Zor.World;

/// <summary>Why a player wants to leave his club.</summary>
public enum ePlayerWantsTransferReason
{
    Null = 0,
    MoreGameTime = 1,
    MoreOpportunities = 2,
    BiggerClub = 3,
    BetterContract = 4,
    ManagerFallOut = 5,
}
