namespace Zor.World;

/// <summary>How soon a player's contract must end to be found.</summary>
public enum ContractSearchEnquiry
{
    SixMonths = 0,
    TwelveMonths = 1,
    EighteenMonths = 2,
    TwentyFourMonths = 3,
    Any = 4,
}
