namespace Zor.World;

public partial class Game
{
    public JobApplicationManager jobApplicationManager { get; set; } = new();

    public ManagerCreationSaveData managerCreationSaveData { get; set; } = new();

    /// <summary>Takes over the look and the country that the user has chosen for his manager.</summary>
    public void SaveManagerCreationChanges(ManagerCreationSaveData look)
    {
        managerCreationSaveData = new(look);
        g_ManagerController.UserManager.CountryDataID = (short)look.NationalityID;
        g_ManagerController.UserManager.DateOfBirth = DateOfBirth.GetSelectedDate();
    }

    public ManagedInternationalTeamProfile ManagedInternationalTeamProfile { get; set; } = new();
}
