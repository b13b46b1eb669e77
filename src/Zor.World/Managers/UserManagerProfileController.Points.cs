namespace Zor.World;

/// <remarks>The points for talents.</remarks>
public static partial class UserManagerProfileController
{
    private const int PointsResetCost = 100;

    public static void RemoveManagerPoints(int pointAmount)
    {
        Profile.ManagerPoints -= pointAmount;
        OnManagerProfileUpdated?.Invoke();
        Keep();
    }

    public static void AddManagerPonts(int pointsAmount)
    {
        Profile.ManagerPoints += pointsAmount;
        Keep();
        TasklistManager.CreateTask(TaskType.ManagerPointsAvailable, false, Constants.MANAGER_SCREEN);
    }

    /// <summary>Gives back every point that was ever earned, for credits. Only the talents that come by themselves stay.</summary>
    public static void ResetManagerPoints(Action done) =>
        CustomerDataController.ConsumeForAccount(
            PointsResetCost,
            "resetManagerPoints",
            () =>
            {
                Profile.UsersObtainedTraits.Clear();
                AddBaseManagerTraits();
                Profile.ManagerPoints = Profile.CurObtainedManagerPoints;
                Keep();
                OnManagerProfileUpdated?.Invoke();
                done();
            }
        );
}
