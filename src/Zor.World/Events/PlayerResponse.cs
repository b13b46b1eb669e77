namespace Zor.World;

/// <summary>How a player reacts to what the user says or does.</summary>
public enum PlayerResponse
{
    Happy = 0,
    VeryHappy = 1,
    Unhappy = 2,
    VeryUnhappy = 3,
    Neutral = 4,
    Ignored = 5,
    KeptPromise = 6,
    BrokePromise = 7,
    DecisionChanged = 8,
}
