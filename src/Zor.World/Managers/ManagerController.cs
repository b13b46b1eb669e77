namespace Zor.World;

/// <summary>All managers of the world; their ids run from 0 without a gap.</summary>
public partial class ManagerController
{
    public const int UserManagerID = 0;

    /// <summary>How many weeks a board keeps a new manager at least.</summary>
    private const int SackBanWeeks = 24;

    public int g_NextManagerID { get; set; }

    /// <summary>Manager ids by the id that data packs use; dropped once a career has started.</summary>
    public Dictionary<int, int>? g_ManagerDataIDLookup { get; set; } = [];

    public OrderedDictionary<int, ManagerData> g_ManagerData { get; set; } = [];

    /// <summary>The unemployed managers, from whom clubs choose. The list dates from the last search of a club.</summary>
    public List<int> g_UnemployedManagers { get; set; } = [];

    public ManagerHiringScheduler HiringScheduler { get; set; } = new();

    public ManagerData UserManager => g_ManagerData[UserManagerID];

    /// <summary>How many weeks a board keeps a new manager, depending on its patience.</summary>
    public static int GetWeekSackingLimit(double patience) => (int)(patience * SackBanWeeks);

    /// <summary>
    /// Ends the year for managers who are not judged by a league table. Clubs in countries that are not played count as having met
    /// expectations.
    /// </summary>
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

    /// <summary>
    /// Lists the unemployed managers. The user is left out because he applies himself, as are managers of national teams.
    /// </summary>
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
