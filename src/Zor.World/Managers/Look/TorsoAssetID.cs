namespace Zor.World;

/// <summary>What the user wears above his belt.</summary>
public enum TorsoAssetID
{
    None = -1,
    SuitBlazerTieBlack,
    SuitBlazerTieGrey,
    SuitBlazerTiePurple,
    JumperCrewDBlue,
    JumperCrewBeige,
    ShirtLongWhite,
    ShirtLongPeach,
    TracksuitZippedRed,
    TracksuitZippedBlue,
    TShirtShortWhite,
    TShirtShortBlack,
    TShirtShortBlue,
}
