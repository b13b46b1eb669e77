namespace Zor.World;

/// <summary>What the user can pass over in a match.</summary>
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

    /// <summary>All that quick play shows of a goal.</summary>
    QUICK_GOAL = 10,
}
