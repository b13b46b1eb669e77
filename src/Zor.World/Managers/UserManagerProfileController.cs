namespace Zor.World;

/// <summary>The user's manager, who grows from career to career.</summary>
public static partial class UserManagerProfileController
{
    /// <summary>The catalogue of talents, by their ids.</summary>
    public static List<ManagerTrait> StaticTraits
    {
        get => field ??= ReadTraits();
        private set;
    }

    /// <summary>Takes over what a developer has changed in their file, also for the traits that the user owns.</summary>
    public static void RefreshTraits()
    {
        StaticTraits = ReadTraits();
        foreach (var owned in Profile.UsersObtainedTraits)
            (owned.LevelCount, owned.Levels) = (StaticTraits[owned.TraitID].LevelCount, StaticTraits[owned.TraitID].Levels);
    }

    private static List<ManagerTrait> ReadTraits() => TuningFile.Parse<ManagerTraitList>("ManagerTraitsJson").ManagerTraits;

    /// <summary>By <see cref="ManagerAttributes"/>.</summary>
    public static List<ManagerAttribute> StaticAttributes =>
        field ??= TuningFile.Parse<ManagerAttributeList>("ManagerAttributesJson").ManagerAttributes;

    /// <summary>By number, beginning with 0: the manager before his first match.</summary>
    public static Dictionary<int, UserManagerLevel> StaticManagerLevels =>
        field ??= TuningFile.Parse<UserManagerLevels>("UserManagerLevelsJson").Levels;

    private static UserManagerProfile Profile => UserManagerProfileData.UserManagerProfile;

    public static UserManagerProfile GetUserManagerProfileCurrent() => Profile;

    /// <summary>The user has given his name.</summary>
    public static void SetNewUserProfile(string username, ManagerType baseType, bool isOver18)
    {
        (Profile.ManagerName, Profile.BaseManagerType, Profile.IsOver18) = (username, baseType, isOver18);
        ValidateAttributes();
        Keep();
    }

    private static void Keep() => CustomerDataController.SaveUserManagerProfile();
}
