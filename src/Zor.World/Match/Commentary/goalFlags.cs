namespace Zor.World;

/// <summary>Details of a goal that the commentary can mention.</summary>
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
