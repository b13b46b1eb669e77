namespace Zor.World;

/// <summary>The data pack that a user has chosen, as his profile keeps it.</summary>
public sealed class DataPackContainer
{
    public ForceDataPackSelectionStatus ForceDataPackChange { get; set; } = ForceDataPackSelectionStatus.Yes;

    public string DataPackUrl { get; set; } = "";

    public long DataPackId { get; set; } = DataPackConstants.UnloadedDataPack;

    public string DataPackName { get; set; } = "";
}
