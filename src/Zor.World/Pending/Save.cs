/*
 * Remembers the slot in play, 0 until it is set, and answers each request to save with a log line.
 */
namespace Zor.World;

/// <summary>The save slots.</summary>
[Pending("Saves: nothing is written.")]
public static class Save
{
    public static int CurrentSlot { get; set; }

    public static void SaveData() => SaveData(CurrentSlot, showAnimation: true, firstSave: false);

    public static void SaveData(int slotNumber, bool showAnimation, bool firstSave) => DebugZor.Log($"Slot {slotNumber} would be saved.");
}
