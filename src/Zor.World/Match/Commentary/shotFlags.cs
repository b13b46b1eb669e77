namespace Zor.World;

/// <summary>What is worth telling of a shot.</summary>
[Flags]
public enum shotFlags
{
    Header = 2,
    LongRange = 4,
    ShortRange = 8,
    NarrowAngle = 16,
    ChestDown = 32,
    FirstTouch = 64,
    GoalCorner = 128,
    GoalTop = 256,
    Penalty = 512,
}
