namespace Zor.World;

/// <summary>Why a club turns down the user's application. Each reason has its own wording of the letter, in this order.</summary>
public enum JobRefusal
{
    SmallName,
    GreatName,
    Rivals,
    JustStarted,
}
