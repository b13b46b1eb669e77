namespace Zor.Desktop;

/// <summary>A slot in the list of careers, with what is known of its career.</summary>
/// <param name="Copy">The latest intact copy of a career that cannot be opened.</param>
public sealed record SavePlace(
    int Slot,
    SaveMetadata? Career = null,
    ClubLook? Look = null,
    SaveFault? Fault = null,
    SaveMetadata? Copy = null
)
{
    /// <summary>
    /// What the user can go back to. A career that needs a later version of the game, or that the system holds back at the moment, is whole
    /// and can be opened later.
    /// </summary>
    public static SaveMetadata? CopyFor(int slot, SaveFault? fault) => fault == SaveFault.Damaged ? Save.GoodCopyOf(slot) : null;

    public static SavePlace Of(int slot, SaveMetadata? career)
    {
        if (career == null)
            return new(slot);
        var fault = Save.FaultOf(slot);
        return new(slot, career, SlotLooks.Of(slot, career), fault, CopyFor(slot, fault));
    }
}
