namespace Zor.World;

/// <summary>A goal is shown again twice, from two cameras.</summary>
public enum eMatchReplayPhase
{
    NONE = 0,
    PART_1 = 1,
    PART_2 = 2,
}
