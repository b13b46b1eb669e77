namespace Zor.World;

/// <summary>Details of a shot that the commentary can mention.</summary>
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
    FarOut = 1024,
}
