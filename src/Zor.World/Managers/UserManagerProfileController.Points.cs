namespace Zor.World;

/// <remarks>The points for talents.</remarks>
public static partial class UserManagerProfileController
{
    /// <summary>In credits, for choosing all talents anew.</summary>
    public const int PointsResetCost = 100;

    /// <summary>Whether any talent was bought with points.</summary>
    public static bool HasSpentManagerPoints => Profile.ManagerPoints < Profile.CurObtainedManagerPoints;

    public static void RemoveManagerPoints(int pointAmount)
    {
        Profile.ManagerPoints -= pointAmount;
        TasklistManager.RemoveTask(TaskType.ManagerPointsAvailable);
        Keep();
    }

    /// <summary>Takes back every point that was ever obtained, for credits. What comes by itself with type and badge stays.</summary>
    public static void ResetManagerPoints(Action done) =>
        CustomerDataController.ConsumeForAccount(
            PointsResetCost,
            "resetManagerPoints",
            () =>
            {
                Profile.UsersObtainedTraits.Clear();
                AddBaseManagerTraits();
                foreach (var trait in Profile.UsersObtainedTraits)
                    trait.CurrentTraitLevel = StaticTraits[(int)trait.Area]
                        .Levels.FindLastIndex(level => level.RequiredBadgeLevel <= (int)Profile.CurManagerBadge);
                Profile.ManagerPoints = Profile.CurObtainedManagerPoints;
                Keep();
                done();
            }
        );
}
