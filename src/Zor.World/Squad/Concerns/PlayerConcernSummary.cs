namespace Zor.World;

/// <summary>How a player feels about one thing.</summary>
public enum PlayerConcernSummary
{
    VeryHappy = 0,
    Happy = 1,
    Indifferent = 2,
    Unhappy = 3,
    VeryUnhappy = 4,
}
