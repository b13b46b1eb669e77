namespace Zor.World;

public partial class Game
{
    public JobApplicationManager jobApplicationManager { get; set; } = new();

    public ManagerCreationSaveData managerCreationSaveData { get; set; } = new();

    public ManagedInternationalTeamProfile ManagedInternationalTeamProfile { get; set; } = new();
}
