namespace Zor.World;

/// <summary>Where a national squad is thin.</summary>
public enum SquadWarningCode
{
    LowOnDefenders = 0,
    LowOnMidfielders = 1,
    LowOnForwards = 2,
}
