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

    /// <summary>Gives the user the next badge. The first one brings his first traits, and each later one improves them.</summary>
    public static void IncreaseBadgeLevel()
    {
        Profile.CurManagerBadge++;
        if (Profile.CurManagerBadge == ManagerBadge.Amateur)
            UserManagerProfileController.AddBaseManagerTraits();
        else
            UserManagerProfileController.IncreaseBaseManagerTraits();
        CustomerDataController.SaveUserManagerProfile();
    }

    /// <summary>The price of a badge in credits, including all badges on the way to it.</summary>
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

    /// <summary>The name of a badge. A manager without a badge gets the name of the first one.</summary>
    public static string GetBadgeName(ManagerBadge badge) =>
        Math.Max(0, (int)badge - 1) is var place && place < Names.Length ? Translation.GetText(Names[place]) : Translation.GetText("None");

    public static string GetCurrentBadgeName() => GetBadgeName(Profile.CurManagerBadge);

    /// <summary>Whether the user's badge is at least as good as his level deserves. A better one may have been bought.</summary>
    public static bool AtCorrectBadge() => Profile.CurManagerBadge >= Deserved;

    /// <summary>Corrects a badge that is too low for the user's level. This brings no traits.</summary>
    public static void SetCorrectBadge()
    {
        if (!AtCorrectBadge())
            Profile.CurManagerBadge = Deserved;
        CustomerDataController.SaveUserManagerProfile();
    }
}
