namespace Zor.World;

/// <summary>What is worth telling of a goal.</summary>
[Flags]
public enum goalFlags
{
    OffPost = 2,
    OffBar = 4,
    OverKeeper = 8,
    Dived = 16,
    Touched = 32,
    Corner = 64,
    Top = 128,
    Fast = 256,
}
