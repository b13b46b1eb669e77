namespace Zor.World;

public static partial class ManagerList
{
    /// <summary>Gives each manager the personality colour of his club.</summary>
    public static void InitRGYBCodes()
    {
        foreach (var manager in Game.GetInstance().g_ManagerController.g_ManagerData.Values)
            manager.RGYBCode = Game.clubData(manager.ClubID)?.RGYBCode ?? RGYBCodeHelpers.GetRandomRGYBCode();
    }
}
