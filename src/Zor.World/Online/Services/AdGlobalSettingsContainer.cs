namespace Zor.World;

/// <summary>How adverts are shown, for each kind of machine.</summary>
public sealed class AdGlobalSettingsContainer
{
    public AdGlobalSettingsOBJDesktop AdGlobalSettingsDesktop { get; set; } = new();
}
