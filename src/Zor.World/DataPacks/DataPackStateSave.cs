namespace Zor.World;

/// <summary>The chosen pack as this machine remembers it.</summary>
public sealed class DataPackStateSave
{
    public int CurrentPackID { get; set; } = DataPackConstants.DefaultPackID;

    public string CurrentPackName { get; set; } = "";

    public ForceDataPackSelectionStatus ShouldForceDataPackSelection { get; set; }

    public bool IsGermanUser { get; set; }

    public string? CurrentPackURL { get; set; }
}
