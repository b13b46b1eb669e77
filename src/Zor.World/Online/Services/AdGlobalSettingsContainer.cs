namespace Zor.World;

/// <summary>How adverts are shown, for each kind of machine.</summary>
public sealed class AdGlobalSettingsContainer
{
    public AdGlobalSettingsOBJDesktop AdGlobalSettingsDesktop { get; set; } = new();

    public AdGlobalSettingsOBJ AdGlobalSettingsMobile { get; set; } = new();

    /// <summary>Addresses of pictures for the boards round the pitch.</summary>
    public List<string> AdGlobalURLS { get; set; } = [];
}
