namespace Zor.World;

/// <summary>How adverts are shown on a desktop.</summary>
public sealed class AdGlobalSettingsOBJDesktop
{
    /// <summary>In seconds.</summary>
    public int AdLengthDesktop { get; set; } = 10;
}
