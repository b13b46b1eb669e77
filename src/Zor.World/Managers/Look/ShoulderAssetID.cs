namespace Zor.World;

/// <summary>What the user wears round his neck.</summary>
public enum ShoulderAssetID
{
    None = -1,
    ScarfDualWhiteBlack,
    ScarfSingleBlue,
    ScarfSingleRed,
}
