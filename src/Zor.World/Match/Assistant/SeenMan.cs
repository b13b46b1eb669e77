using ME;

namespace Zor.World;

/// <summary>A man on the pitch at the moment shown.</summary>
/// <param name="Number">His number in the match.</param>
/// <param name="Section">The flank on which he stands, as his own side sees it.</param>
/// <param name="Rating">As the career shows it.</param>
/// <param name="Fitness">In percent.</param>
public readonly record struct SeenMan(int Number, SePlayerInfo Info, TacticalPos Position, GridSection Section, int Rating, float Fitness)
{
    /// <summary>What the match has taken out of him, in percent.</summary>
    public float Spent => Info.fitness.value - Fitness;

    public PitchArea Area => AssManTeam.GetPitchAreaFromTacticalPos(Position);
}
