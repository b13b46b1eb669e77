namespace Zor.World;

/// <summary>Chooses what the board asks of the user.</summary>
public static class ClubObjectives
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

    public static void PopulateStaticClubObjectives() => StaticClubObjectives = TuningFile.Read<ClubObjectivesList>(Asset).ClubObjectives;

    /// <summary>
    /// What the board expects, by the place that the club's strength promises. Its letters and pages keep to that place until it sets other
    /// objectives.
    /// </summary>
    public static SeasonObjective SetSeasonObjective()
    {
        var user = Game.CurrentUserClub!;
        user.ExpectPlace();
        return ClubAmbition.ObjectiveOf(user.expectedLeaguePos, ClubAmbition.Standings(user.ClubID).Count);
    }

    /// <summary>Chooses one short objective of each family, and a long one where none is running.</summary>
    public static ClubObjectivesList PopulateClubObjectives(SeasonObjective overallObjective)
    {
        var chosen = PopulateCompObjectives(overallObjective, false);
        chosen.ClubObjectives.AddRange(PopulateFinancialObjectives().ClubObjectives);
        chosen.ClubObjectives.AddRange(PopulateClubGrowthObjectives().ClubObjectives);
        foreach (var objective in chosen.ClubObjectives)
        {
            Start(objective);
            DebugZor.Log($"{objective.ObjType} {objective.StartSeasonID} {objective.EndSeasonID} {objective.SubType} {objective.Name}");
        }
        Profile.HasNewObjectives = true;
        return chosen;
    }

    /// <summary>What the board asks of a user who takes over during a season.</summary>
    public static ClubObjectivesList PopulateMidSeasonObjectives(SeasonObjective overallObjective)
    {
        var chosen = PopulateCompObjectives(overallObjective, true);
        chosen.ClubObjectives.ForEach(Start);
        return chosen;
    }

    private static ManagedClubProfile Profile => Game.GetInstance().ManagedClubProfile;

    /// <summary>Starts an objective and sets its target by what the club is today.</summary>
    public static void Start(ClubObjectivesData objective)
    {
        objective.SetObjectiveTimeSpan();
        objective.SetUniqueProperties();
    }

    /// <param name="midSeason">Whether the user has changed clubs during a season; then he gets no long objective.</param>
    public static ClubObjectivesList PopulateCompObjectives(SeasonObjective overallObjective, bool midSeason) =>
        Choose(ClubObjectiveType.Comp, overallObjective, midSeason || Profile.HasLongTermCompObjective());

    public static ClubObjectivesList PopulateFinancialObjectives() =>
        Choose(ClubObjectiveType.Financial, Profile.SeasonObjective, Profile.HasLongTermFinanceObjective());

    public static ClubObjectivesList PopulateClubGrowthObjectives() =>
        Choose(ClubObjectiveType.Growth, Profile.SeasonObjective, Profile.HasLongTermGrowthObjective());

    /// <summary>Whether the club is among the best so many percent of the top divisions of its continent.</summary>
    public static bool IsTopInContinent(int percent)
    {
        int continent = CountryData.GetContinent(Game.CurrentUserClubAssociationID);
        var clubs = Game.GetInstance()
            .g_CountryData.Keys.Where(id => CountryData.GetContinent(id) == continent)
            .SelectMany(Association.GetTopDivisionClubs)
            .OrderByDescending(id => Game.clubData(id)!.AverageRating)
            .ToList();
        return percent * clubs.Count / 100 >= clubs.IndexOf(Game.GetCurrentUserClubID());
    }

    /// <summary>A short one of a family, and a long one where that is wanted.</summary>
    private static ClubObjectivesList Choose(ClubObjectiveType family, SeasonObjective hopes, bool onlyShort)
    {
        var board = new BoardView(hopes);
        var fitting = StaticClubObjectives.FindAll(template =>
            template.ObjType == family && ObjectiveKind.Of(template.SubType).Fits(board)
        );
        var chosen = new ClubObjectivesList();
        Pick(ClubObjectiveLength.Short);
        if (!onlyShort)
            Pick(ClubObjectiveLength.Long);
        return chosen;

        // These random numbers do not belong to the career, so nobody can foresee what the board will want.
        void Pick(ClubObjectiveLength length)
        {
            if (fitting.FindAll(template => template.Length == length) is { Count: > 0 } left)
                chosen.ClubObjectives.Add(left[Game.RandomRange(0, left.Count)].Copy());
        }
    }
}
