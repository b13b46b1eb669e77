using Zor.World;

namespace Zor.Tools;

/// <summary>Measures something twice from the same state of a career: without a lever and with it.</summary>
public static class LeverTrial
{
    private const int Seed = 7;
    private const int BestSkill = 25;

    private static Game Game => World.Game.GetInstance();

    /// <summary>Measures something on a copy of the career, so that the career itself does not change.</summary>
    public static double Play(Func<double> measure)
    {
        double found = double.NaN;
        bool isDone = Save.OnACopy(() =>
        {
            Draw();
            found = measure();
        });
        return isDone ? found : throw new InvalidOperationException("The career could not be copied.");
    }

    /// <summary>By which share the highest level of a skill changes a value.</summary>
    public static double OfSkill(ManagerAttributes skill, Func<double> measure)
    {
        double without = Play(measure);
        UserManagerProfileController.SetAttributeLevel(skill, BestSkill);
        double with = Play(measure);
        UserManagerProfileController.SetAttributeLevel(skill, 0);
        return with / without - 1;
    }

    /// <summary>A value without a trait, and with its highest level.</summary>
    public static (double Without, double With) OfTrait(ManagerTraitArea area, Func<double> measure, int? level = null)
    {
        double without = Play(measure);
        Own(area, level ?? UserManagerProfileController.StaticTraits[(int)area].LevelCount - 1);
        double with = Play(measure);
        Forget(area);
        return (without, with);
    }

    public static void Own(ManagerTraitArea area, int level)
    {
        Forget(area);
        UserManagerProfileController.AddManagerTraitToUser(UserManagerProfileController.StaticTraits[(int)area]);
        UserManagerProfileController.GetUserTrait(area)!.CurrentTraitLevel = level;
    }

    public static void Forget(ManagerTraitArea area) =>
        UserManagerProfileData.UserManagerProfile.UsersObtainedTraits.RemoveAll(trait => trait.Area == area);

    /// <summary>A value with a building at a low and at a high level.</summary>
    public static (double Low, double High) OfBuilding(Facility facility, int low, int high, Func<double> measure)
    {
        return (At(low), At(high));

        double At(int level) =>
            Play(() =>
            {
                Game.CurrentFacilities.FacilityLevels[facility] = level;
                return measure();
            });
    }

    public static double Growth((double Before, double After) of) => of.After / of.Before - 1;

    private static void Draw()
    {
        Game.Random.SetSeed(Seed);
        World.Game.Rand.SetSeed(Seed);
    }
}
