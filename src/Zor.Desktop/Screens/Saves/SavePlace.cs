namespace Zor.Desktop;

/// <summary>A place in the list of careers, with what is known of the one that it holds.</summary>
/// <param name="Copy">Where the career cannot be opened: its latest whole copy.</param>
public sealed record SavePlace(
    int Slot,
    SaveMetadata? Career = null,
    ClubLook? Look = null,
    SaveFault? Fault = null,
    SaveMetadata? Copy = null
)
{
    public static SavePlace Of(int slot, SaveMetadata? career)
    {
        if (career == null)
            return new(slot);
        var fault = Save.FaultOf(slot);
        return new(slot, career, SlotLooks.Of(slot, career), fault, fault == null ? null : Save.GoodCopyOf(slot));
    }
}
