namespace Zor.World;

/// <summary>One season or three.</summary>
public enum ClubObjectiveLength
{
    Short = 0,
    Long = 1,
}
