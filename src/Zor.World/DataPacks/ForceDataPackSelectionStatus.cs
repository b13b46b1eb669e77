namespace Zor.World;

/// <summary>Whether the user still has to choose a data pack.</summary>
public enum ForceDataPackSelectionStatus
{
    Undecided = 0,
    No = 1,
    Yes = 2,
}
