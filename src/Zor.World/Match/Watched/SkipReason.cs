namespace Zor.World;

/// <summary>The scenes of a match that the user can skip.</summary>
public enum SkipReason
{
    NONE = 0,
    REFEREE = 1,
    PHYSIO = 2,
    SUB = 3,
    GOAL_CELEBRATION = 4,
    REPLAY_1 = 5,
    REPLAY_2 = 6,
    PREMATCH_LINEUP = 7,
    POSTMATCH = 8,
    HALFTIME = 9,

    /// <summary>A goal in quick play.</summary>
    QUICK_GOAL = 10,
}
