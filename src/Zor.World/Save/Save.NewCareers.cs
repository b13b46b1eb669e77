using System.Security.Cryptography;

namespace Zor.World;

/// <remarks>Starts a career in a slot that already holds one. The old one is only deleted when the new one has been saved.</remarks>
public static partial class Save
{
    private static (int Slot, string Uid)? newcomer;

    /// <summary>Prepares a slot for a new career. <see cref="CurrentSlot"/> must already be that slot.</summary>
    public static void ResetSlot(int slot)
    {
        newcomer = null;
        if (GetSaveFileUidFromSlotTracker(slot) == null)
            return;
        newcomer = (slot, NewUid());
        // If the game ends before the first save is complete, the next load deletes the unfinished files.
        UpdateDeleteList(GetGameFilePath(slot), GetDatabaseFilePath(slot));
    }

    /// <summary>The new career was given up, so the slot keeps the old one.</summary>
    public static void KeepOldCareer() => newcomer = null;

    /// <summary>Whether the open career is new and the slot still holds the old one.</summary>
    private static bool IsNewcomer(int slot) => newcomer?.Slot == slot;

    private static string NewUid() => RandomNumberGenerator.GetHexString(UidLength, lowercase: true);

    /// <summary>Gives the slot to the new career, once its first save is complete.</summary>
    private static void CreateNewSlotSaveFileUid(int slot)
    {
        string uid = newcomer!.Value.Uid;
        // An earlier attempt may have got this far.
        if (GetSaveFileUidFromSlotTracker(slot) != uid)
            HandOver(slot, uid, isOldKept: FaultOf(slot) != null);
        // Not before: if that fails, the save is repeated, and must not write into the files of the old career.
        newcomer = null;
        AnalyticsController.LogEvent("onboardingDataPack", ("dataPackName", DataPackController.GetInstance().GetSelectedDataPackName()));
    }
}
