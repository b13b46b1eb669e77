namespace Zor.World;

/// <summary>Chooses what the board asks of the user.</summary>
public static partial class ClubObjectives
{
    private const string Asset = "ClubObjectivesJson";

    /// <summary>Every objective that a board can set, as the game's files list them.</summary>
    public static List<ClubObjectivesData> StaticClubObjectives
    {
        get
        {
            if (field == null)
                PopulateStaticClubObjectives();
            return field!;
        }
        private set;
    }

    public static List<GrowthObjective> StaticGrowthObjectives => Family<GrowthObjective>(ClubObjectiveType.Growth);

    public static void PopulateStaticClubObjectives() => StaticClubObjectives = TuningFile.Read<ClubObjectivesList>(Asset).ClubObjectives;

    /// <summary>By the place that the club's strength promises.</summary>
    public static SeasonObjective SetSeasonObjective() =>
        ClubAmbition.ObjectiveOf(
            ClubAmbition.GetFairLeaguePosition(Game.CurrentUserClubData!),
            ClubAmbition.Standings(Game.GetCurrentUserClubID()).Count
        );

    /// <summary>One short objective of each family, and a long one where none is running.</summary>
    public static ClubObjectivesList PopulateClubObjectives(SeasonObjective overallObjective)
    {
        var chosen = PopulateCompObjectives(overallObjective, false);
        chosen.ClubObjectives.AddRange(PopulateFinancialObjectives().ClubObjectives);
        chosen.ClubObjectives.AddRange(PopulateClubGrowthObjectives(chosen.ClubObjectives).ClubObjectives);
        foreach (var objective in chosen.ClubObjectives)
        {
            Start(objective);
            DebugZor.Log($"{objective.ObjType} {objective.StartSeasonID} {objective.EndSeasonID} {objective.SubType} {objective.Name}");
        }
        Profile.HasNewObjectives = true;
        return chosen;
    }

    /// <summary>What is asked of somebody who takes over during a season.</summary>
    public static ClubObjectivesList PopulateMidSeasonObjectives(SeasonObjective overallObjective)
    {
        var chosen = PopulateCompObjectives(overallObjective, true);
        chosen.ClubObjectives.ForEach(Start);
        return chosen;
    }

    private static ManagedClubProfile Profile => Game.GetInstance().ManagedClubProfile;

    /// <summary>From now on it counts, and the target follows from what the club is today.</summary>
    public static void Start(ClubObjectivesData objective)
    {
        objective.SetObjectiveTimeSpan();
        objective.SetUniqueProperties();
    }

    private static List<T> Family<T>(ClubObjectiveType type)
        where T : ClubObjectivesData => StaticClubObjectives.OfType<T>().Where(template => template.ObjType == type).ToList();

    /// <summary>Chance outside the career, so that nobody can foresee what his board will want.</summary>
    private static void Pick(
        ClubObjectivesList chosen,
        List<ClubObjectiveSubType> kinds,
        ClubObjectiveType family,
        ClubObjectiveLength length
    )
    {
        var fitting = StaticClubObjectives.FindAll(template =>
            template.ObjType == family && template.Length == length && kinds.Contains(template.SubType)
        );
        if (fitting.Count > 0)
            chosen.ClubObjectives.Add(fitting[Game.RandomRange(0, fitting.Count)].Copy());
    }
}
