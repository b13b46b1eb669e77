/*
 * Tells which objectives call for a task when they are completed, and takes requests for tasks. It
 * keeps no list of tasks: CreateTask only logs the type.
 */
namespace Zor.World;

/// <summary>The things that wait for the user on the home screen.</summary>
[Pending("The task list: nothing waits there yet.")]
public static class TasklistManager
{
    /// <summary>The objectives that are fulfilled by building.</summary>
    private static readonly ClubObjectiveSubType[] ObjectiveTypes =
    [
        ClubObjectiveSubType.UpgradeStadiumCapacity, ClubObjectiveSubType.MaxStadiumCapacityShort, ClubObjectiveSubType.MaxStadiumCapacityLong,
        ClubObjectiveSubType.UpgradeStadiumLong, ClubObjectiveSubType.ClubZoneUpgrade, ClubObjectiveSubType.ClubZoneUpgradeLong,
        ClubObjectiveSubType.MaxClubZoneLong, ClubObjectiveSubType.FacilityUpgradeShort, ClubObjectiveSubType.FacilityUpgradeLong,
    ];

    /// <summary>
    /// A subtype that is missing from ObjectiveTypes gives false, so a new building objective has
    /// to be added there.
    /// </summary>
    public static bool ShouldShowTaskOnComplete(ClubObjectiveSubType subType) => ObjectiveTypes.Contains(subType);

    /// <summary>
    /// The screen, the optional data and removeOnClick have no effect.
    /// </summary>
    public static void CreateTask(TaskType type, bool removeOnClick, int screenID, int optionalData = -1) => DebugZor.Log($"{type} would wait on the home screen.");
}
