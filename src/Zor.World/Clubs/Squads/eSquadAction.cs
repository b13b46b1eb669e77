namespace Zor.World;

/// <summary>Why a player joins or leaves a squad.</summary>
public enum eSquadAction
{
    LoanedIn = 0,
    LoanedOut = 1,
    LoanComplete = 2,
    Retired = 3,
    Respawned = 4,
    Bought = 5,
    Sold = 6,
    FreeOut = 7,
    FreeIn = 8,
    Emergency = 9,
    Ignore = 10,
}
