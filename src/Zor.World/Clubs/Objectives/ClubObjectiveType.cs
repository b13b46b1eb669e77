namespace Zor.World;

/// <summary>The families of objectives.</summary>
public enum ClubObjectiveType
{
    Comp = 0,
    Financial = 1,
    Growth = 2,
}
