namespace Zor.World;

/// <summary>The kinds of changes that a new tactic contains.</summary>
[Flags]
public enum TacticChange
{
    None = 0,
    Defensive = 1,
    Attacking = 2,
    SwapPlayer = 4,
    Sub = 8,
    HumanInitiated = 16,
}
