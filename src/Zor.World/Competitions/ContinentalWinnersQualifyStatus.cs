namespace Zor.World;

/// <summary>How many of last season's European winners had qualified through their league.</summary>
public enum ContinentalWinnersQualifyStatus
{
    Both = 0,
    One = 1,
    None = 2,
}
