namespace Zor.World;

/// <summary>What a facility's level asks for and brings.</summary>
public sealed class FacilityLevel
{
    private const int DaysForEachLevel = 14;

    public byte Level { get; set; }

    /// <summary>Price and time of the plan; what is charged follows from the club.</summary>
    public int Cost { get; set; }

    public int DaysToComplete { get; set; }

    public int ManagerLevelRequired { get; set; }

    /// <summary>Amounts by the id of the upgrade, in the order in which they are listed.</summary>
    public OrderedDictionary<byte, float> Benefits { get; set; } = [];

    /// <summary>How long the works take; a manager with the talent hurries them.</summary>
    public int GetDaysToComplete()
    {
        int days = DaysForEachLevel * (Level + 1);
        return UserManagerProfileController.UserHasTrait(ManagerTraitArea.FacilityBuildTime)
            ? (int)UserManagerProfileController.ApplyTrait(ManagerTraitArea.FacilityBuildTime, days)
            : days;
    }
}
