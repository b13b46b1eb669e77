namespace Zor.World;

/// <summary>Look-ups of managers by id.</summary>
public static partial class ManagerList
{
    /// <summary>0 for a vacant post and for an unknown id.</summary>
    public static byte GetRating(int managerID) => Find(managerID)?.Rating ?? 0;

    public static short GetCountryDataID(int ID) => Find(ID)?.CountryDataID ?? 0;

    public static short GetClubID(int ID) => Game.managerData(ID).ClubID;

    public static byte GetFormation(int ID) => Game.managerData(ID).TeamFormation;

    public static ManagerStatus GetManagerStatus(int ID) => Game.managerData(ID).Status;

    public static CareerEntryList? GetCareerHistory(int managerID) => Find(managerID)?.CareerHistory;

    private static ManagerData? Find(int id) => Game.GetInstance().g_ManagerController.g_ManagerData.GetValueOrDefault(id);
}
