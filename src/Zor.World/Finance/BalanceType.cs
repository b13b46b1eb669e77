namespace Zor.World;

/// <summary>Over which time the books are added up.</summary>
public enum BalanceType
{
    Weekly = 0,
    Season = 1,
}
