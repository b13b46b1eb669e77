using ME;

namespace Zor.World;

/// <summary>A man on the pitch at the moment shown.</summary>
/// <param name="Number">His number in the match.</param>
/// <param name="Section">The side of the pitch on which he plays, seen by his own team.</param>
/// <param name="Rating">His rating as the career shows it.</param>
/// <param name="Fitness">In percent.</param>
public readonly record struct SeenMan(int Number, SePlayerInfo Info, TacticalPos Position, GridSection Section, int Rating, float Fitness)
{
    /// <summary>How much fitness he has lost in this match, in percent.</summary>
    public float Spent => Info.fitness.value - Fitness;

    public PitchArea Area => AssManTeam.GetPitchAreaFromTacticalPos(Position);
}
