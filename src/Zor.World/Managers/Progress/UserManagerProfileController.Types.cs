namespace Zor.World;

/// <remarks>The type of manager that the user is.</remarks>
public static partial class UserManagerProfileController
{
    private static readonly TextKey[] TypeNames = ["mantype-suit", "mantype-tact", "mantype-train"];

    public static string GetManagerTypeName() => GetManagerTypeName(Profile.BaseManagerType);

    /// <summary>The name of a type; empty for a user who has not chosen yet.</summary>
    public static string GetManagerTypeName(ManagerType type) =>
        (int)type < TypeNames.Length ? Translation.GetText(TypeNames[(int)type]) : "";

    /// <summary>Sets the type that the user has chosen. It brings his first traits.</summary>
    public static void SetUserManagerType(ManagerType managerType)
    {
        Profile.BaseManagerType = managerType;
        AddBaseManagerTraits();
        Keep();
    }

    /// <summary>Changes the user's type to the one in which his traits are strongest.</summary>
    /// <returns>Whether the type has changed.</returns>
    public static bool SetBaseManager()
    {
        // Traits that every type can have don't count.
        var strongest = Profile
            .UsersObtainedTraits.Where(trait => trait.Type != ManagerType.Basic)
            .GroupBy(trait => trait.Type)
            .OrderByDescending(group => group.Sum(trait => trait.CurrentTraitLevel))
            .FirstOrDefault();
        if (strongest == null || strongest.Key == Profile.BaseManagerType)
            return false;
        Profile.BaseManagerType = strongest.Key;
        Shell.Current.ShowToast(Translation.GetText("new-manager-type", ("managerType", GetManagerTypeName())));
        Keep();
        return true;
    }
}
