namespace Zor.World;

/// <remarks>Careers on which developers try something out.</remarks>
public static partial class Save
{
    /// <summary>Runs a trial on the open career and undoes it: the career is saved before and loaded again afterwards.</summary>
    /// <returns>False when the career could not be saved or read. Nothing has been tried if it could not be saved.</returns>
    public static bool OnACopy(Action trial)
    {
        int open = CurrentSlot,
            slot = open >= 0 ? open : FirstFreeSlot(NumSlots);
        CurrentSlot = slot;
        try
        {
            if (!TrySaveGame(slot, showAnimation: false, firstSave: open < 0))
                return false;
            try
            {
                trial();
            }
            finally
            {
                LoadData(slot);
            }
            return !LoadGameFailure;
        }
        finally
        {
            CurrentSlot = open;
            if (open < 0)
                DeleteSaveGame(slot);
        }
    }
}
