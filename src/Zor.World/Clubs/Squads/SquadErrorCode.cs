namespace Zor.World;

/// <summary>Why a national squad is not allowed.</summary>
public enum SquadErrorCode
{
    OK = 0,
    TooManyPlayers = 1,
    NotEnoughPlayers = 2,
    NotEnoughKeepers = 3,
    TooManyInjuredSuspendedPlayers = 4,
    TooManyInjuredPlayers = 5,
    TooManySuspendedPlayers = 6,
    SquadSelectionLocked = 7,
    InternationalRetired = 8,
    OtherCountry = 9,
}
