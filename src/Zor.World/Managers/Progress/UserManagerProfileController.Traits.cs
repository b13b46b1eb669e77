namespace Zor.World;

/// <remarks>The user's traits. Each changes one rule for his club.</remarks>
public static partial class UserManagerProfileController
{
    public static bool UserHasTrait(ManagerTraitArea area) => GetUserTrait(area) != null;

    public static UsersManagerTraits? GetUserTrait(ManagerTraitArea area)
    {
        // A plain loop, because this is called for every player every day.
        foreach (var trait in Profile.UsersObtainedTraits)
            if (trait.Area == area)
                return trait;
        return null;
    }

    /// <summary>The level of the user's trait. Levels count from 0, and 0 is also the answer without the trait.</summary>
    public static int GetCurrentTraitLevel(ManagerTraitArea area) => GetUserTrait(area)?.CurrentTraitLevel ?? 0;

    public static int GetNextTraitLevel(ManagerTraitArea area) =>
        GetUserTrait(area) is { } trait ? Math.Min(trait.CurrentTraitLevel + 1, trait.LevelCount - 1) : 0;

    public static bool TraitMaxed(ManagerTraitArea area) =>
        GetUserTrait(area) is { } trait && trait.CurrentTraitLevel + 1 >= trait.LevelCount;

    public static int GetNextTraitCost(ManagerTraitArea area) => StaticTraits[(int)area].Levels[GetNextTraitLevel(area)].LevelCost;

    /// <summary>Applies the user's trait to a value.</summary>
    public static double ApplyTrait(ManagerTraitArea area, double orginalValue) =>
        GetUserTrait(area)?.ApplyAffect(orginalValue) ?? orginalValue;

    /// <summary>Every level of every talent, in the order of the catalogue.</summary>
    public static List<ManagerTraitLevelDrawable> GetTraitLevels() =>
        [
            .. StaticTraits.SelectMany(trait =>
                trait.Levels.Select(
                    (level, number) =>
                        new ManagerTraitLevelDrawable
                        {
                            TraitID = trait.TraitID,
                            BaseTrait = trait.BaseTrait,
                            Level = number,
                            LevelCost = level.LevelCost,
                            AffectAmount = level.AffectAmount,
                            RequiredBadgeLevel = level.RequiredBadgeLevel,
                        }
                )
            ),
        ];

    /// <summary>Whether the user has a level of a trait.</summary>
    public static bool TraitLevelIsUnlocked(ManagerTraitLevelDrawable trait) =>
        GetUserTrait((ManagerTraitArea)trait.TraitID) is { } owned && owned.CurrentTraitLevel >= trait.Level && HasBadgeFor(trait);

    /// <summary>Whether a level is the next one that the user can buy.</summary>
    public static bool TraitIsAvailable(ManagerTraitLevelDrawable trait) =>
        HasBadgeFor(trait) && trait.Level == (GetUserTrait((ManagerTraitArea)trait.TraitID)?.CurrentTraitLevel + 1 ?? 0);

    public static bool HasBadgeFor(ManagerTraitLevelDrawable trait) => (int)Profile.CurManagerBadge >= trait.RequiredBadgeLevel;

    /// <summary>Gives the user a trait. The caller has to save the profile afterwards.</summary>
    public static void AddManagerTraitToUser(ManagerTrait trait) => Profile.UsersObtainedTraits.Add(new UsersManagerTraits(trait));

    /// <summary>Buys the next level of a trait with manager points.</summary>
    /// <returns>Whether it was bought. The user needs enough points, and there must be a next level.</returns>
    public static bool PurchaseTrait(ManagerTraitArea area)
    {
        int cost = GetNextTraitCost(area);
        if (Profile.ManagerPoints < cost)
        {
            Shell.Current.ShowToast(Translation.GetText("not-enough-manager-points"), ToastKind.Bad);
            return false;
        }
        if (TraitMaxed(area))
            return false;
        if (GetUserTrait(area) is { } trait)
            trait.CurrentTraitLevel++;
        else
            AddManagerTraitToUser(StaticTraits[(int)area]);
        LogLevel(GetUserTrait(area)!);
        RemoveManagerPoints(cost);
        return true;
    }

    /// <summary>Gives the user the traits that come with his type and badge.</summary>
    public static void AddBaseManagerTraits()
    {
        var own = StaticTraits.Where(trait => trait.BaseTrait && trait.Type == Profile.BaseManagerType);
        var everybodys = StaticTraits.Where(trait => trait.BaseTrait && trait.Type == ManagerType.Basic);
        foreach (var trait in own.Concat(everybodys))
            if (!UserHasTrait(trait.Area) && (int)Profile.CurManagerBadge >= trait.Levels[0].RequiredBadgeLevel)
                AddManagerTraitToUser(trait);
    }

    /// <summary>Improves the traits that come with the badge, and adds further ones, after the user got a better badge.</summary>
    public static void IncreaseBaseManagerTraits()
    {
        foreach (var trait in StaticTraits)
        {
            if (
                !trait.BaseTrait
                || trait.Type != Profile.BaseManagerType && trait.Type != ManagerType.Basic
                || !trait.Levels.Exists(level => level.RequiredBadgeLevel == (int)Profile.CurManagerBadge)
            )
                continue;
            if (!UserHasTrait(trait.Area))
                AddManagerTraitToUser(trait);
            // More than one level for a user who was another kind of manager before.
            var own = GetUserTrait(trait.Area)!;
            if (own.CurrentTraitLevel >= LevelOfBadge(trait))
                continue;
            own.CurrentTraitLevel = LevelOfBadge(trait);
            LogLevel(own);
        }
    }

    /// <summary>The level of a trait that the user's badge allows.</summary>
    private static int LevelOfBadge(ManagerTrait trait) =>
        trait.Levels.FindLastIndex(level => level.RequiredBadgeLevel <= (int)Profile.CurManagerBadge);

    private static void LogLevel(UsersManagerTraits trait) =>
        AnalyticsController.LogEvent(
            "managerTraitUpgrade",
            ("managerTrait", $"managerTrait_{trait.TraitName}"),
            ("traitLevel", $"traitLevel_{trait.CurrentTraitLevel}")
        );
}
