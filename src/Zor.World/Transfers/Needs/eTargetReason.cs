namespace Zor.World;

/// <summary>Why a club looks for a player.</summary>
public enum eTargetReason
{
    Retiring = 0,
    OldFirstTeam = 1,
    WeakFirstTeam = 2,
    WeakBackup = 3,
    EmptyPosition = 4,
}
