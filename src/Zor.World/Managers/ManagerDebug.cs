namespace Zor.World;

/// <summary>Lists for developers who adjust how clubs hire and dismiss managers.</summary>
public static class ManagerDebug
{
    private const int Years = 5;
    private const int ExpectedPlace = 10;
    private const int MostPlacesOff = 4;

    private static IEnumerable<ManagerData> Managers => Game.GetInstance().g_ManagerController.g_ManagerData.Values;

    public static void DisplayAllManagersAtClubs()
    {
        foreach (var club in Game.GetInstance().g_ClubData.Values)
            Debug.Log(
                Club.GetManagerID(club.ID) is >= 0 and var manager
                    ? $"{club.Name} manager ID: {manager}, manager name: {ManagerList.GetName(manager)}"
                    : $"No manager found for {club.Name}"
            );
    }

    public static void DisplayUnemployedManagers()
    {
        foreach (var manager in Managers.Where(manager => manager.ClubID == 0))
            Debug.Log($"{manager.ManagerDataID} ({manager.FullName}) has no club");
    }

    /// <summary>Lets five seasons pass for the managers alone, each with a random final place.</summary>
    public static void SimYears()
    {
        var game = Game.GetInstance();
        for (int year = 0; year < Years; year++)
        {
            game.CurrentDate = game.CurrentDate.AddYears(1);
            foreach (var manager in Managers.Where(manager => manager.ClubID > 0 && manager.Id != ManagerController.UserManagerID).ToList())
                manager.ProcessSeason(ExpectedPlace, ExpectedPlace + game.Random.GetRand(-MostPlacesOff, MostPlacesOff));
        }
    }
}
