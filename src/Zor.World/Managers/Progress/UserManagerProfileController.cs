namespace Zor.World;

/// <summary>The user's manager, whose experience carries over from career to career.</summary>
public static partial class UserManagerProfileController
{
    /// <summary>All traits, in the order of their ids.</summary>
    public static List<ManagerTrait> StaticTraits => field ??= TuningFile.Parse<ManagerTraitList>("ManagerTraitsJson").ManagerTraits;

    /// <summary>Gives the traits that the user has what a developer has changed of them.</summary>
    public static void RefreshTraits()
    {
        foreach (var owned in Profile.UsersObtainedTraits)
            (owned.LevelCount, owned.Levels) = (StaticTraits[owned.TraitID].LevelCount, StaticTraits[owned.TraitID].Levels);
    }

    /// <summary>All skills, in the order of <see cref="ManagerAttributes"/>.</summary>
    public static List<ManagerAttribute> StaticAttributes =>
        field ??= TuningFile.Parse<ManagerAttributeList>("ManagerAttributesJson").ManagerAttributes;

    /// <summary>The levels by number. 0 is the level before the first match.</summary>
    public static Dictionary<int, UserManagerLevel> StaticManagerLevels =>
        field ??= TuningFile.Parse<UserManagerLevels>("UserManagerLevelsJson").Levels;

    private static UserManagerProfile Profile => UserManagerProfileData.UserManagerProfile;

    public static UserManagerProfile GetUserManagerProfileCurrent() => Profile;

    /// <summary>Creates the profile after the user has entered his name.</summary>
    public static void SetNewUserProfile(string username, ManagerType baseType, bool isOver18)
    {
        (Profile.ManagerName, Profile.BaseManagerType, Profile.IsOver18) = (username, baseType, isOver18);
        ValidateAttributes();
        Keep();
    }

    /// <summary>Remembers that the user enjoys the game.</summary>
    public static void SetFlagOnProfile()
    {
        Profile.ReviewFlag = true;
        Keep();
    }

    private static void Keep() => CustomerDataController.SaveUserManagerProfile();
}
