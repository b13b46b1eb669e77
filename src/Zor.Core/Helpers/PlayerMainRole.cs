namespace Zor.Core;

/// <summary>What a style of play is mostly for.</summary>
public enum PlayerMainRole
{
    Attack = 0,
    Defensive = 1,
    Both = 2,
    GoalKeeper = 3,
}
