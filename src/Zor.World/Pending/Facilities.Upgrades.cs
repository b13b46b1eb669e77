namespace Zor.World;

/// <remarks>What a level is worth, as the trees have it.</remarks>
public static partial class Facilities
{
    public static int GetNumLevels(Facility facilityID) => FacilitiesConstants.CONST_FACILITY_TECH_TREES[facilityID].Levels.Count;

    /// <summary>What a counted upgrade adds at a level of its facility.</summary>
    public static int GetUpgradeIncrease(byte facilityUpgrade, int facilityLevel) => (int)FacilitiesConstants.CONST_FACILITY_TECH_TREES.Values
        .SelectMany(tree => tree.Levels)
        .Where(level => level.Level <= facilityLevel)
        .Select(level => level.Benefits.GetValueOrDefault(facilityUpgrade))
        .LastOrDefault(amount => amount > 0);
}
