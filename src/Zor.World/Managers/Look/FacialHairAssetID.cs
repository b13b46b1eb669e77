namespace Zor.World;

/// <summary>The user's beard.</summary>
public enum FacialHairAssetID
{
    None = -1,
    Beard_Long,
    Beard_Medium,
    Beard_Short,
}
