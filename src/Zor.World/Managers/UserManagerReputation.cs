namespace Zor.World;

/// <summary>The badge that a manager carries, a new one every five levels.</summary>
public static class UserManagerReputation
{
    /// <summary>The first level of each badge, beginning with the amateur's.</summary>
    public static readonly int[] ManagerBadgeLevels = [1, 6, 11, 16, 21];

    private const int CreditsForABadge = 200;

    private static readonly TextKey[] Names =
    [
        "manager-badge-amateur",
        "manager-badge-professional",
        "manager-badge-elite",
        "manager-badge-worldclass",
        "manager-badge-legend",
    ];

    private static UserManagerProfile Profile => UserManagerProfileData.UserManagerProfile;

    private static ManagerBadge Deserved => BadgeOf(Profile.ManagerLevel);

    /// <summary>The badge that comes with a level.</summary>
    public static ManagerBadge BadgeOf(int level) => (ManagerBadge)ManagerBadgeLevels.Count(first => level >= first);

    public static bool ShouldIncreaseBadgeLevel(int newLevel) =>
        Profile.CurManagerBadge < ManagerBadge.Legend && newLevel == ManagerBadgeLevels[(int)Profile.CurManagerBadge];

    /// <summary>With the first badge come the first talents, and each later one improves them.</summary>
    public static void IncreaseBadgeLevel()
    {
        Profile.CurManagerBadge++;
        if (Profile.CurManagerBadge == ManagerBadge.Amateur)
            UserManagerProfileController.AddBaseManagerTraits();
        else
            UserManagerProfileController.IncreaseBaseManagerTraits();
        CustomerDataController.SaveUserManagerProfile();
    }

    /// <summary>In credits, with all badges on the way there.</summary>
    public static int PriceOf(ManagerBadge badge) => (badge - Profile.CurManagerBadge) * CreditsForABadge;

    public static void PurchaseBadge(ManagerBadge badge, Action done) =>
        CustomerDataController.ConsumeForAccount(
            PriceOf(badge),
            "purchaseManagerBadge",
            () =>
            {
                while (Profile.CurManagerBadge < badge)
                    IncreaseBadgeLevel();
                done();
            }
        );

    /// <summary>Who has no badge yet is called what he will be first.</summary>
    public static string GetBadgeName(ManagerBadge badge) =>
        Math.Max(0, (int)badge - 1) is var place && place < Names.Length ? Translation.GetText(Names[place]) : Translation.GetText("None");

    public static string GetCurrentBadgeName() => GetBadgeName(Profile.CurManagerBadge);

    /// <summary>A better badge than the level deserves may have been bought.</summary>
    public static bool AtCorrectBadge() => Profile.CurManagerBadge >= Deserved;

    /// <summary>Mends a badge that has fallen behind its level. It brings no talents.</summary>
    public static void SetCorrectBadge()
    {
        if (!AtCorrectBadge())
            Profile.CurManagerBadge = Deserved;
        CustomerDataController.SaveUserManagerProfile();
    }
}
