namespace Zor.World;

/// <remarks>The user's skills and the points to raise them.</remarks>
public static partial class UserManagerProfileController
{
    /// <summary>In credits, for beginning again with all points in hand.</summary>
    public const int AttributeResetCost = 500;

    /// <summary>Makes the skills of a manager who has none yet.</summary>
    public static void ValidateAttributes()
    {
        if (Profile.UserAttributes.Count == 0)
            InitManagerAttributes();
    }

    public static void InitManagerAttributes()
    {
        Profile.UserAttributes = [.. StaticAttributes.Select(attribute => new UserManagerAttribute(attribute))];
        Keep();
    }

    /// <summary>A value as the user's skill changes it.</summary>
    public static double ApplyAttributeModifier(ManagerAttributes attribute, double value)
    {
        ValidateAttributes();
        return Profile.UserAttributes[(int)attribute].ApplyModifier(value);
    }

    public static int GetAttributeLevel(ManagerAttributes attribute)
    {
        ValidateAttributes();
        return Profile.UserAttributes[(int)attribute].CurrentLevel;
    }

    /// <summary>Whoever sets levels saves the profile when he is done.</summary>
    public static void SetAttributeLevel(ManagerAttributes attribute, int newLevel)
    {
        ValidateAttributes();
        Profile.UserAttributes[(int)attribute].CurrentLevel = newLevel;
    }

    /// <summary>Raises skills by what was chosen for each.</summary>
    /// <param name="changes">By <see cref="ManagerAttributes"/>.</param>
    public static void SpendAttributePoints(IReadOnlyList<int> changes)
    {
        foreach (var (place, change) in changes.Index())
            SetAttributeLevel((ManagerAttributes)place, GetAttributeLevel((ManagerAttributes)place) + change);
        Profile.AttributePoints -= changes.Sum();
        TasklistManager.RemoveTask(TaskType.ManagerPointsAvailable);
        Keep();
    }

    /// <summary>The skills are made anew when somebody asks for one.</summary>
    public static void ResetAttributeLevels() => Profile.UserAttributes = [];

    /// <summary>Takes back every point that was spent, for credits.</summary>
    public static void ResetAttributes(Action done) =>
        CustomerDataController.ConsumeForAccount(
            AttributeResetCost,
            "resetManagerAttributes",
            () =>
            {
                Profile.AttributePoints += Profile.UserAttributes.Sum(attribute => attribute.CurrentLevel);
                ResetAttributeLevels();
                Keep();
                done();
            }
        );
}
