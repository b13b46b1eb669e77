namespace Zor.Core;

/// <summary>A colour to choose from when making a club, with the key of its name.</summary>
public sealed class ColourAssetData
{
    public string translationID = "";
    public Colour color;
}
