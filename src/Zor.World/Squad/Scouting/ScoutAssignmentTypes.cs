namespace Zor.World;

/// <summary>The kinds of scouting assignment.</summary>
public enum ScoutAssignmentTypes
{
    /// <summary>One player by name.</summary>
    Player = 0,
    Club = 1,

    /// <summary>Players with certain qualities, somewhere in the world.</summary>
    Country = 2,
    League = 3,

    /// <summary>An estimate of how good one of the user's own players can become.</summary>
    OwnPlayer = 4,
}
