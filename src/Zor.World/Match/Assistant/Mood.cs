namespace Zor.World;

/// <summary>How the assistant feels about what he says.</summary>
public enum Mood
{
    None = 0,
    Neutral = 1,
    Surprised = 2,
    Happy = 3,
    Angry = 4,
    Advice = 5,
}
