namespace Zor.World;

/// <summary>What a change of tactics has changed.</summary>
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
