namespace Zor.World;

/// <summary>The mood in which the assistant makes a remark.</summary>
public enum Mood
{
    None = 0,
    Neutral = 1,
    Surprised = 2,
    Happy = 3,
    Angry = 4,
    Advice = 5,
}
