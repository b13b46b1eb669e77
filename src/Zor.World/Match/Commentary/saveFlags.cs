namespace Zor.World;

/// <summary>Details of a save that the commentary can mention.</summary>
[Flags]
public enum saveFlags
{
    Dive = 2,
    Catch = 4,
    Bar = 8,
    Post = 16,
    High = 32,
    Corner = 64,
}
