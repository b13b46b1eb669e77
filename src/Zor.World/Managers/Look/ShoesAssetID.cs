namespace Zor.World;

/// <summary>The user's shoes.</summary>
public enum ShoesAssetID
{
    None = -1,
    SmartLacedBlack,
    SmartLacedBrown,
    TrainerSambaBlueRed,
    TrainerSambaBlackWhite,
}
