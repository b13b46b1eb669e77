namespace Zor.World;

/// <summary>The managers of national teams: who leads which, and what his board thinks of him.</summary>
public sealed partial class InternationalManagerController
{
    public const byte CompetitionEndResultConfidenceMultiplier = 25;
    public const byte MatchConfidenceDefault = 5;
    public const byte MatchConfidenceBigResult = 25;

    private const int LowestNewRating = 4,
        HighestNewRating = 6;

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

    /// <summary>Gives a manager a team. The one who led it before leaves, and the team stops looking for others.</summary>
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

    /// <summary>Ends a manager's work for his national team, because he has joined a club or retired.</summary>
    public void Release(ManagerData manager) => InternationalManagers.GetValueOrDefault(manager.Id)?.LeaveTeam();

    /// <summary>Creates a manager for a country that has found none.</summary>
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

    /// <summary>Ages the managers once a year. One who also has a club is aged with the club managers.</summary>
    public void EndYear()
    {
        foreach (var leader in InternationalManagers.Values.Where(leader => leader is { TeamID: > 0, IsUser: false }).ToList())
            if (leader.ManagerData.ClubID == 0)
                leader.ManagerData.GrowOlder();
    }
}
