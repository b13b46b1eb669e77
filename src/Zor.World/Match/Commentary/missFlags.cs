namespace Zor.World;

/// <summary>Details of a missed shot that the commentary can mention.</summary>
[Flags]
public enum missFlags
{
    OverBar = 2,
    Wide = 4,
    HitPost = 8,
    HitBar = 16,
    NearPost = 32,
    NearBar = 64,
    Dived = 128,
    WrongWay = 256,
    Fast = 512,
}
