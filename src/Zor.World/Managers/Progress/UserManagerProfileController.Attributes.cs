namespace Zor.World;

/// <remarks>The user's skills and the points to raise them.</remarks>
public static partial class UserManagerProfileController
{
    /// <summary>The price in credits of getting all skill points back.</summary>
    public const int AttributeResetCost = 500;

    /// <summary>Creates the skills if the manager has none yet.</summary>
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

    /// <summary>Applies the user's skill to a value.</summary>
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

    /// <summary>Sets the level of a skill. The caller has to save the profile afterwards.</summary>
    public static void SetAttributeLevel(ManagerAttributes attribute, int newLevel)
    {
        ValidateAttributes();
        Profile.UserAttributes[(int)attribute].CurrentLevel = newLevel;
    }

    /// <summary>Spends points on skills.</summary>
    /// <param name="changes">How many levels each skill rises, in the order of <see cref="ManagerAttributes"/>.</param>
    public static void SpendAttributePoints(IReadOnlyList<int> changes)
    {
        foreach (var (place, change) in changes.Index())
            SetAttributeLevel((ManagerAttributes)place, GetAttributeLevel((ManagerAttributes)place) + change);
        Profile.AttributePoints -= changes.Sum();
        TasklistManager.RemoveTask(TaskType.ManagerPointsAvailable);
        Keep();
    }

    /// <summary>Removes all skills. They are created again when one is needed.</summary>
    public static void ResetAttributeLevels() => Profile.UserAttributes = [];

    /// <summary>Gives the user all spent skill points back, for credits.</summary>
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
