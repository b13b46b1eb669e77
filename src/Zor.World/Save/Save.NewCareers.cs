using System.Security.Cryptography;

namespace Zor.World;

/// <remarks>A new career in a slot that holds another: the old one goes only when the new one has been saved.</remarks>
public static partial class Save
{
    private static (int Slot, string Uid)? newcomer;

    /// <summary>A new career is about to take a slot over, to be called once <see cref="CurrentSlot"/> is that slot.</summary>
    public static void ResetSlot(int slot)
    {
        newcomer = null;
        if (GetSaveFileUidFromSlotTracker(slot) == null)
            return;
        newcomer = (slot, NewUid());
        // If the game is closed before the first save is complete, the next load clears away what it has left.
        UpdateDeleteList(GetGameFilePath(slot), GetDatabaseFilePath(slot));
    }

    /// <summary>The new career has come to nothing, and the slot keeps the one that it has.</summary>
    public static void KeepOldCareer() => newcomer = null;

    /// <summary>Whether the career in play still shares its slot with the one before it.</summary>
    private static bool IsNewcomer(int slot) => newcomer?.Slot == slot;

    private static string NewUid() => RandomNumberGenerator.GetHexString(UidLength, lowercase: true);

    /// <summary>The first save of the new career is complete.</summary>
    private static void CreateNewSlotSaveFileUid(int slot)
    {
        string uid = newcomer!.Value.Uid;
        newcomer = null;
        HandOver(slot, uid, isOldKept: FaultOf(slot) != null);
        AnalyticsController.LogEvent("onboardingDataPack", ("dataPackName", DataPackController.GetInstance().GetSelectedDataPackName()));
    }
}
