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

    /// <summary>From whom clubs without a manager choose.</summary>
    public List<int> g_UnemployedManagers { get; set; } = [];

    public ManagerHiringScheduler HiringScheduler { get; set; } = new();

    public ManagerData UserManager => g_ManagerData[UserManagerID];

    /// <summary>In weeks.</summary>
    public static int GetWeekSackingLimit(double patience) => (int)(patience * SackBanWeeks);

    public void SetManagerUnemployed(int managerID) => g_UnemployedManagers.Add(managerID);

    public void SetManagerEmployed(int managerID) => g_UnemployedManagers.Remove(managerID);
}
