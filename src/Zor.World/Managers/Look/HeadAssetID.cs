namespace Zor.World;

/// <summary>What the user wears on his head.</summary>
public enum HeadAssetID
{
    None = -1,
    BeanieSingleBlack,
    BeanieSingleBlue,
    CapBaseballRed,
    CapBaseballBlue,
    CapBaseballBlack,
}
