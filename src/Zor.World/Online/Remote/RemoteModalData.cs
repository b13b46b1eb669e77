namespace Zor.World;

/// <summary>When a window of the shop opens by itself, counted in the user's matches since the game was started.</summary>
public class RemoteModalData
{
    public bool ModalActive { get; set; }

    public int InitialTrigger { get; set; }

    /// <summary>After how many more matches it opens again; 0 for never.</summary>
    public int TriggerFrequency { get; set; }

    public bool IsDue(int matches) =>
        ModalActive
        && (
            matches == InitialTrigger
            || matches > InitialTrigger && TriggerFrequency != 0 && (matches - InitialTrigger) % TriggerFrequency == 0
        );
}
