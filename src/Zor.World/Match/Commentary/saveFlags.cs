namespace Zor.World;

/// <summary>What is worth telling of a save.</summary>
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
