namespace Zor.World;

/// <summary>Look-ups of managers by id; -1 stands for a vacant post.</summary>
public static partial class ManagerList
{
    public const int Vacant = -1;

    /// <summary>Sets the status of all managers at the start of a career: employed, or looking for a job.</summary>
    public static void Init()
    {
        foreach (var manager in Game.GetInstance().g_ManagerController.g_ManagerData.Values)
        {
            if (manager.ClubID == 0)
                manager.Status = ManagerStatus.Unemployed;
            else if (manager.CareerHistory.CareerEntries.Count == 0)
                manager.StartJob(manager.ClubID);
        }
    }

    public static string GetName(int ID) => NameOf(ID, manager => manager.FullName);

    public static string GetSurname(int ID) => NameOf(ID, manager => manager.Surname);

    /// <summary>The manager's reputation; 0 for a vacant post and for an unknown id.</summary>
    public static byte GetRating(int managerID) => Find(managerID)?.Rating ?? 0;

    public static short GetCountryDataID(int ID) => Find(ID)?.CountryDataID ?? 0;

    public static short GetClubID(int ID) => Game.managerData(ID).ClubID;

    public static byte GetFormation(int ID) => Game.managerData(ID).TeamFormation;

    public static ManagerStatus GetManagerStatus(int ID) => Game.managerData(ID).Status;

    public static CareerEntryList? GetCareerHistory(int managerID) => Find(managerID)?.CareerHistory;

    /// <summary>The start of the manager's present job; the minimum date for a manager who never had one.</summary>
    public static DateTime GetCurrentJobStartDate(int managerID) =>
        GetCareerHistory(managerID)?.CareerEntries is { Count: > 0 } jobs ? jobs[^1].StartDate : DateTime.MinValue;

    public static int GetWeeksAtClub(int managerID) =>
        GetCurrentJobStartDate(managerID) is var start && start > DateTime.MinValue ? (Game.GetInstance().CurrentDate - start).Days / 7 : 0;

    public static ManagerBadge GetAIManagerBadge(int rating) =>
        rating switch
        {
            < 1 => ManagerBadge.None,
            <= 5 => ManagerBadge.Professional,
            <= 8 => ManagerBadge.Elite,
            9 => ManagerBadge.WorldClass,
            _ => ManagerBadge.Legend,
        };

    private static string NameOf(int id, Func<ManagerData, string> name)
    {
        if (id == Vacant)
            return Translation.GetText("vacant-manager");
        // The user's name is in his profile, not in his record.
        if (id == ManagerController.UserManagerID)
            return UserManagerProfileData.UserManagerProfile.ManagerName is { Length: > 0 } own
                ? own
                : Translation.GetText("Squad-Manager");
        return Find(id) is { } manager ? name(manager) : Translation.GetText("Squad-Manager");
    }

    private static ManagerData? Find(int id) => Game.GetInstance().g_ManagerController.g_ManagerData.GetValueOrDefault(id);
}
