namespace Zor.World;

/// <remarks>Some disks do not support locked files. There two running games can play the same career, even on two computers.</remarks>
public static partial class Save
{
    /// <summary>The slot that was opened or saved last, and when its save was made.</summary>
    private static (int Slot, DateTime Moment) known = (-1, default);

    /// <summary>
    /// The slot in which to save. If another game has saved there in the meantime, that save stays and this career moves to a free slot.
    /// </summary>
    private static int SlotFor(int slot)
    {
        string path = DataFolder.PathOf(SaveFileName(slot));
        bool isOurs = slot != known.Slot || IsNewcomer(slot) || !File.Exists(path);
        if (isOurs || ReadMetadata(path) is not { } there || there.SaveDate == known.Moment)
            return slot;
        int free = FirstFreeSlot(LeastSlots);
        Debug.LogWarning($"Another game has saved in slot {slot}. This one goes on in slot {free}.");
        if (CurrentSlot == slot)
            CurrentSlot = lastSelectedSaveSlot = free;
        Shell.Current.ShowToast(Translation.GetText("saved-by-other-game"), ToastKind.Bad);
        return free;
    }
}
