namespace Zor.World;

/// <summary>The user's trousers.</summary>
public enum LegsAssetID
{
    None = -1,
    TrousersSuitBlack,
    TrousersSuitGrey,
    TrousersSuitPurple,
    TracksuitPlainRed,
    TracksuitPlainBlue,
    JeansBootCutDarkWash,
    JeansBootCutLightWash,
}
