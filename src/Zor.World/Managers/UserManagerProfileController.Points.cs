namespace Zor.World;

/// <remarks>The points for talents.</remarks>
public static partial class UserManagerProfileController
{
    public static void RemoveManagerPoints(int pointAmount)
    {
        Profile.ManagerPoints -= pointAmount;
        TasklistManager.RemoveTask(TaskType.ManagerPointsAvailable);
        Keep();
    }
}
