namespace Zor.World;

/// <summary>The managers of national teams: who leads which, and what his board thinks of him.</summary>
public sealed partial class InternationalManagerController
{
    public const byte CompetitionEndResultConfidenceMultiplier = 25;
    public const byte MatchConfidenceDefault = 5;
    public const byte MatchConfidenceBigResult = 25;

    private const int LowestNewRating = 4,
        HighestNewRating = 6;

    /// <summary>In percent a year: some have been away from daily work for long enough.</summary>
    private const int StepsDown = 22;

    /// <summary>In a summer whose tournaments have cost others their posts.</summary>
    private const int StepsDownAfterTournament = 15;

    /// <summary>After a tournament.</summary>
    private const int MonthsAfterTournament = 3;

    private const int Percent = 100;

    /// <summary>Everybody who has ever had a team, by his id among all managers.</summary>
    public OrderedDictionary<int, InternationalManager> InternationalManagers { get; set; } = [];

    public InternationalManagerHiringScheduler HiringScheduler { get; set; } = new();

    private static Game Game => World.Game.GetInstance();

    /// <summary>At the start of a career each national team has the manager of the shipped data, by the id that data packs use.</summary>
    public static void InitManagers()
    {
        var controller = InternationalController.Instance.ManagerController;
        var managers = Game
            .g_ManagerController.g_ManagerData.Values.Where(manager => manager is { ClubID: 0, Status: ManagerStatus.Unemployed })
            .DistinctBy(manager => manager.ManagerDataID)
            .ToDictionary(manager => manager.ManagerDataID);
        foreach (var team in Game.g_InternationalTeam.Values)
        {
            int shipped = team.ManagerID;
            team.ManagerID = ManagerList.Vacant;
            if (shipped > 0 && managers.TryGetValue(shipped, out var manager))
                controller.StartJob(manager, team);
            else
                controller.HiringScheduler.AddCountryLookingForManager(team.AssociationID);
        }
    }

    public InternationalManager CreateOrGetManager(ManagerData manager)
    {
        if (!InternationalManagers.TryGetValue(manager.Id, out var known))
            InternationalManagers[manager.Id] = known = new InternationalManager { ManagerID = manager.Id };
        return known;
    }

    public bool IsManagerEmployed(ManagerData manager) => InternationalManagers.GetValueOrDefault(manager.Id) is { TeamID: > 0 };

    public static bool IsManagerIDValid(int managerId) => managerId >= 0;

    /// <summary>Whoever had the post before makes room, and nobody else is looked for.</summary>
    public void StartJob(ManagerData manager, InternationalTeam team)
    {
        var newcomer = CreateOrGetManager(manager);
        newcomer.LeaveTeam();
        if (InternationalManagers.GetValueOrDefault(team.ManagerID) is { } before && before.TeamID == team.AssociationID)
        {
            before.LeaveTeam();
            HiringScheduler.RemoveCountryLookingForManager(team.AssociationID);
        }
        newcomer.StartJob(team);
    }

    /// <summary>He has gone to a club, or home for good.</summary>
    public void Release(ManagerData manager) => InternationalManagers.GetValueOrDefault(manager.Id)?.LeaveTeam();

    /// <summary>Somebody whom nobody knew yet takes over a country that has found nobody else.</summary>
    public void SpawnManagerForCountry(int countryId)
    {
        string[] name = Generator.GetManagerName(countryId).Split(',');
        var manager = Game.g_ManagerController.SpawnManager(
            new ManagerDataConfig(
                (byte)Game.Random.GetRand(LowestNewRating, HighestNewRating),
                (short)countryId,
                Generator.GetManagerDOB(),
                name[0],
                name.ElementAtOrDefault(1) ?? "",
                RGYBCodeHelpers.GetRandomRGYBCode(),
                (byte)Game.Random.GetRand(0, FormationData.CustomFormationIDSoftSave),
                0,
                ManagerStatus.EmployedSafe
            )
        );
        StartJob(manager, World.Game.GetInternationalTeam(countryId)!);
    }

    /// <summary>After every match of national teams.</summary>
    public static void AdjustIntManagerConfidence(Fixture fixture)
    {
        if (fixture is not { HomeInternationalTeam: { } home, AwayInternationalTeam: { } away })
            return;
        home.CheerFor(fixture);
        away.CheerFor(fixture);
        ManagerOf(home)?.AdjustConfindence(home, away, fixture);
        ManagerOf(away)?.AdjustConfindence(away, home, fixture);
    }

    /// <summary>Null while the post is vacant.</summary>
    public static InternationalManager? ManagerOf(InternationalTeam team) =>
        IsManagerIDValid(team.ManagerID)
            ? InternationalController.Instance.ManagerController.InternationalManagers.GetValueOrDefault(team.ManagerID)
            : null;

    /// <summary>Once a year, after the tournaments of the summer: some are too old, and some want something new. Who has just played a tournament was judged there.</summary>
    public void EndYear()
    {
        int chance = Game.g_competitions.Values.Any(HasJustEnded) ? StepsDownAfterTournament : StepsDown;
        foreach (var leader in InternationalManagers.Values.Where(leader => leader is { TeamID: > 0, IsUser: false }).ToList())
        {
            // A club manager's years are counted at his club.
            if (leader.ManagerData.ClubID == 0)
                leader.ManagerData.GrowOlder();
            if (leader.TeamID > 0 && Game.Random.GetRand(0, Percent) < chance && !HasJustPlayed(leader.InternationalTeam!))
                leader.LeaveTeam();
        }
    }

    /// <summary>The tournament of the whole world costs so many their posts that everybody else stays.</summary>
    private static bool HasJustPlayed(InternationalTeam team) =>
        Game.g_competitions.Values.Any(tournament =>
            HasJustEnded(tournament) && (team.IsCompSuitable(tournament) || tournament.ID == (int)CompetitionID.FifaWorldCup)
        );

    private static bool HasJustEnded(Competition tournament) =>
        tournament.IsInternationalMode
        && tournament.EndDate < Game.CurrentDate
        && tournament.EndDate.AddMonths(MonthsAfterTournament) > Game.CurrentDate;
}
