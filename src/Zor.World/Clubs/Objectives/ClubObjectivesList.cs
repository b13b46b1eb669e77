namespace Zor.World;

/// <summary>Objectives of all families.</summary>
public sealed class ClubObjectivesList
{
    public List<ClubObjectivesData> ClubObjectives { get; set; } = [];
}
