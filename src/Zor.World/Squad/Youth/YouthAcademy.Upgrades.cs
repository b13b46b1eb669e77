namespace Zor.World;

/// <remarks>What a level of the academy allows.</remarks>
public static partial class YouthAcademy
{
    /// <summary>How many players come for a trial at a time.</summary>
    public static int GetIntakeSize(int level) => Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.YOUTH_INTAKE_SIZE, level);

    /// <summary>The weeks from one intake to the next.</summary>
    public static int GetYouthIntakeWeeks(int level) => Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.YOUTH_INTAKE_FREQ, level);

    /// <summary>How many players of an intake can be signed without credits.</summary>
    public static int GetPerIntakeAmount(int level) => Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.YOUTH_PER_INTAKE, level);

    public static int GetCapacity(int level) => Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.YOUTH_CAPACITY, level);
}
