namespace Zor.World;

/// <remarks>What kind of manager the user is.</remarks>
public static partial class UserManagerProfileController
{
    private static readonly TextKey[] TypeNames = ["mantype-suit", "mantype-tact", "mantype-train"];

    public static string GetManagerTypeName() => GetManagerTypeName(Profile.BaseManagerType);

    /// <summary>Nothing for a manager who has not chosen yet.</summary>
    public static string GetManagerTypeName(ManagerType type) =>
        (int)type < TypeNames.Length ? Translation.GetText(TypeNames[(int)type]) : "";

    /// <summary>The user's choice, with which he gets his first talents, and his looks until he changes them.</summary>
    public static void SetUserManagerType(ManagerType managerType)
    {
        Profile.BaseManagerType = managerType;
        if (Game.instance is { managerCreationSaveData: { IsAsBegun: true } before } game)
            game.managerCreationSaveData = new(ManagerCreationSaveData.Of(managerType)) { NationalityID = before.NationalityID };
        AddBaseManagerTraits();
        Keep();
    }

    /// <summary>A manager is what he is best at.</summary>
    /// <returns>Whether the user has become another kind of manager.</returns>
    public static bool SetBaseManager()
    {
        // Talents that everybody can have make no kind of manager.
        var strongest = Profile
            .UsersObtainedTraits.Where(trait => trait.Type != ManagerType.Basic)
            .GroupBy(trait => trait.Type)
            .OrderByDescending(group => group.Sum(trait => trait.CurrentTraitLevel))
            // First levels count 0: among them it matters how many he has.
            .ThenByDescending(group => group.Count())
            .FirstOrDefault();
        if (strongest == null || strongest.Key == Profile.BaseManagerType)
            return false;
        Profile.BaseManagerType = strongest.Key;
        Shell.Current.ShowToast(Translation.GetText("new-manager-type", ("managerType", GetManagerTypeName())));
        Keep();
        return true;
    }
}
