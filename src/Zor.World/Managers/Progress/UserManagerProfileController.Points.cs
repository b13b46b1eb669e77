namespace Zor.World;

/// <remarks>The points that the user spends on traits.</remarks>
public static partial class UserManagerProfileController
{
    /// <summary>The price in credits of getting all points for traits back.</summary>
    public const int PointsResetCost = 100;

    /// <summary>Whether the user has spent points on any trait.</summary>
    public static bool HasSpentManagerPoints => Profile.ManagerPoints < Profile.CurObtainedManagerPoints;

    public static void RemoveManagerPoints(int pointAmount)
    {
        Profile.ManagerPoints -= pointAmount;
        TasklistManager.RemoveTask(TaskType.ManagerPointsAvailable);
        Keep();
    }

    /// <summary>Gives the user all points for traits back, for credits. Traits that come with his type and badge stay.</summary>
    public static void ResetManagerPoints(Action done) =>
        CustomerDataController.ConsumeForAccount(
            PointsResetCost,
            "resetManagerPoints",
            () =>
            {
                Profile.UsersObtainedTraits.Clear();
                AddBaseManagerTraits();
                foreach (var trait in Profile.UsersObtainedTraits)
                    trait.CurrentTraitLevel = LevelOfBadge(StaticTraits[(int)trait.Area]);
                Profile.ManagerPoints = Profile.CurObtainedManagerPoints;
                Keep();
                done();
            }
        );
}
