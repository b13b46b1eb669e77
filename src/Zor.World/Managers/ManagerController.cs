namespace Zor.World;

/// <summary>All managers of the world; their ids run from 0 without a gap.</summary>
public partial class ManagerController
{
    public const int UserManagerID = 0;

    /// <summary>The time that a board gives its manager in any case.</summary>
    private const int SackBanWeeks = 24;

    public int g_NextManagerID { get; set; }

    /// <summary>Manager ids by the id that data packs use; dropped once a career has started.</summary>
    public Dictionary<int, int>? g_ManagerDataIDLookup { get; set; } = [];

    public OrderedDictionary<int, ManagerData> g_ManagerData { get; set; } = [];

    /// <summary>From whom clubs without a manager choose, as they were when one last looked around.</summary>
    public List<int> g_UnemployedManagers { get; set; } = [];

    public ManagerHiringScheduler HiringScheduler { get; set; } = new();

    public ManagerData UserManager => g_ManagerData[UserManagerID];

    /// <summary>In weeks.</summary>
    public static int GetWeekSackingLimit(double patience) => (int)(patience * SackBanWeeks);

    /// <summary>Once a year, for all whom no league judges: where nobody sees them play, clubs had the year that they expected.</summary>
    public void EndYear()
    {
        var countries = InternationalController.Instance.ManagerController;
        foreach (var manager in g_ManagerData.Values.Where(manager => manager.Id != UserManagerID).ToList())
            if (manager.ClubID != 0)
            {
                if (!Game.ChosenCountries.Contains(World.Game.clubData(manager.ClubID)!.AssociationID))
                    manager.ProcessSeason(0, 0);
            }
            else if (manager.Status == ManagerStatus.Unemployed && !countries.IsManagerEmployed(manager))
            {
                manager.WaitForWork();
            }
    }

    /// <summary>All who are out of work and have not retired; the user applies by himself, and who leads a country is not asked.</summary>
    public void FindUnemployedManagers()
    {
        var countries = InternationalController.Instance.ManagerController;
        g_UnemployedManagers =
        [
            .. g_ManagerData
                .Values.Where(manager =>
                    manager.Status == ManagerStatus.Unemployed && manager.Id != UserManagerID && !countries.IsManagerEmployed(manager)
                )
                .Select(manager => manager.Id),
        ];
    }
}
