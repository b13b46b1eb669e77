namespace Zor.World;

/// <remarks>The user's talents, each of which changes one rule for his club.</remarks>
public static partial class UserManagerProfileController
{
    public static bool UserHasTrait(ManagerTraitArea area) => GetUserTrait(area) != null;

    public static UsersManagerTraits? GetUserTrait(ManagerTraitArea area)
    {
        // Rules ask for every player, day after day.
        foreach (var trait in Profile.UsersObtainedTraits)
            if (trait.Area == area)
                return trait;
        return null;
    }

    /// <summary>Counted from 0, as all levels here; also 0 without the talent.</summary>
    public static int GetCurrentTraitLevel(ManagerTraitArea area) => GetUserTrait(area)?.CurrentTraitLevel ?? 0;

    public static int GetNextTraitLevel(ManagerTraitArea area) =>
        GetUserTrait(area) is { } trait ? Math.Min(trait.CurrentTraitLevel + 1, trait.LevelCount - 1) : 0;

    public static bool TraitMaxed(ManagerTraitArea area) =>
        GetUserTrait(area) is { } trait && trait.CurrentTraitLevel + 1 >= trait.LevelCount;

    public static int GetNextTraitCost(ManagerTraitArea area) => StaticTraits[(int)area].Levels[GetNextTraitLevel(area)].LevelCost;

    /// <summary>A value as the user's talent changes it.</summary>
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

    /// <summary>Whether the user owns a level.</summary>
    public static bool TraitLevelIsUnlocked(ManagerTraitLevelDrawable trait) =>
        GetUserTrait((ManagerTraitArea)trait.TraitID) is { } owned && owned.CurrentTraitLevel >= trait.Level && HasBadgeFor(trait);

    /// <summary>Whether a level is the next that the user can buy.</summary>
    public static bool TraitIsAvailable(ManagerTraitLevelDrawable trait) =>
        HasBadgeFor(trait) && trait.Level == (GetUserTrait((ManagerTraitArea)trait.TraitID)?.CurrentTraitLevel + 1 ?? 0);

    public static bool HasBadgeFor(ManagerTraitLevelDrawable trait) => (int)Profile.CurManagerBadge >= trait.RequiredBadgeLevel;

    /// <summary>Whoever gives talents saves the profile when he is done.</summary>
    public static void AddManagerTraitToUser(ManagerTrait trait) => Profile.UsersObtainedTraits.Add(new UsersManagerTraits(trait));

    public static void IncreaseTraitLevel(ManagerTraitArea area)
    {
        if (GetUserTrait(area) is { } trait && trait.CurrentTraitLevel < trait.LevelCount - 1)
        {
            trait.CurrentTraitLevel++;
            LogLevel(trait);
        }
    }

    /// <summary>Buys the next level of a talent with manager points.</summary>
    /// <returns>Whether he has it now; he needs the points, and a level that there is.</returns>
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
        if (UserHasTrait(area))
        {
            IncreaseTraitLevel(area);
        }
        else
        {
            AddManagerTraitToUser(StaticTraits[(int)area]);
            LogLevel(GetUserTrait(area)!);
        }
        RemoveManagerPoints(cost);
        return true;
    }

    /// <summary>Gives the talents that come by themselves with the user's type and badge.</summary>
    public static void AddBaseManagerTraits()
    {
        var own = StaticTraits.Where(trait => trait.BaseTrait && trait.Type == Profile.BaseManagerType);
        var everybodys = StaticTraits.Where(trait => trait.BaseTrait && trait.Type == ManagerType.Basic);
        foreach (var trait in own.Concat(everybodys))
            if (!UserHasTrait(trait.Area) && (int)Profile.CurManagerBadge >= trait.Levels[0].RequiredBadgeLevel)
                AddManagerTraitToUser(trait);
    }

    /// <summary>A better badge improves them, and may bring further ones.</summary>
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
            if (UserHasTrait(trait.Area))
                IncreaseTraitLevel(trait.Area);
            else
                AddManagerTraitToUser(trait);
        }
    }

    private static void LogLevel(UsersManagerTraits trait) =>
        AnalyticsController.LogEvent(
            "managerTraitUpgrade",
            ("managerTrait", $"managerTrait_{trait.TraitName}"),
            ("traitLevel", $"traitLevel_{trait.CurrentTraitLevel}")
        );
}
