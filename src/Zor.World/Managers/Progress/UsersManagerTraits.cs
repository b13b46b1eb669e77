using System.Text.Json.Serialization;

namespace Zor.World;

/// <summary>A trait that the user has, with a copy of its levels from when he got it.</summary>
public sealed class UsersManagerTraits : ManagerTrait
{
    [JsonConstructor]
    public UsersManagerTraits() { }

    public UsersManagerTraits(ManagerTrait baseTrait)
    {
        (TraitID, TraitName, Type, Area, Affect, BaseTrait) = (
            baseTrait.TraitID,
            baseTrait.TraitName,
            baseTrait.Type,
            baseTrait.Area,
            baseTrait.Affect,
            baseTrait.BaseTrait
        );
        (LevelCount, Levels, Obtained) = (baseTrait.LevelCount, baseTrait.Levels, true);
    }

    /// <summary>The user's level in the trait, counted from 0.</summary>
    public int CurrentTraitLevel { get; set; }

    /// <summary>Applies the trait to a value.</summary>
    public double ApplyAffect(double value)
    {
        ValidateLevel();
        double amount = Levels.Count > 0 ? Levels[CurrentTraitLevel].AffectAmount : 0;
        return Affect switch
        {
            ManagerTraitAffect.IncreasePercentage => value + value * amount,
            ManagerTraitAffect.ReductionPercentage => value - value * amount,
            ManagerTraitAffect.IncreaseValue => value + amount,
            ManagerTraitAffect.DecreaseValue => value - amount,
            _ => 1,
        };
    }

    /// <summary>Corrects a stored level that no longer exists, and takes over how the trait works in this version of the game.</summary>
    public void ValidateLevel()
    {
        CurrentTraitLevel = Math.Clamp(CurrentTraitLevel, 0, Math.Max(0, Levels.Count - 1));
        if (UserManagerProfileController.StaticTraits.ElementAtOrDefault(TraitID) is { } current)
            Affect = current.Affect;
    }
}
