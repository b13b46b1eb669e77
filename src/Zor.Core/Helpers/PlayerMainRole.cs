namespace Zor.Core;

/// <summary>What players of a type are mostly there for.</summary>
public enum PlayerMainRole
{
    Attack = 0,
    Defensive = 1,
    Both = 2,
    GoalKeeper = 3,
}
