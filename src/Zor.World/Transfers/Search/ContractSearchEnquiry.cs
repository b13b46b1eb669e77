namespace Zor.World;

/// <summary>How soon the contracts of the players searched for end.</summary>
public enum ContractSearchEnquiry
{
    SixMonths = 0,
    TwelveMonths = 1,
    EighteenMonths = 2,
    TwentyFourMonths = 3,
    Any = 4,
}
