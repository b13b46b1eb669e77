using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// The look that the user has chosen for himself, with everything that is needed to draw his portrait and to make his figure.
/// </summary>
/// <param name="Roots">The colour at the roots of his hair, where the skin shines through.</param>
public sealed record ManagerLook(
    SKColor Skin,
    SKColor Hair,
    SKColor Roots,
    SKColor Beard,
    HairAssetID HairStyle,
    FacialHairAssetID BeardStyle,
    HeadAssetID Head,
    ShoulderAssetID Shoulders,
    TorsoAssetID Torso,
    LegsAssetID Legs,
    ShoesAssetID Shoes
)
{
    /// <summary>How much of the chosen colours is left in the skin, at the roots of the hair and in the beard.</summary>
    private const float SkinTint = .75f,
        RootShade = .5f,
        BeardShade = .75f;

    /// <summary>The lightest skin there is; the chosen colour tints it.</summary>
    private static readonly Colour Light = new(.90f, .81f, .77f);

    public static ManagerLook Of(ManagerCreationSaveData look) =>
        new(
            SkinOf(Colour.FromHex(look.SkinColour)).ToSkia(),
            Shade.Of(look.HairColour),
            Shade.Darker(Shade.Of(look.HairColour), 1 - RootShade),
            Shade.Darker(Shade.Of(look.FacialHairColour), 1 - BeardShade),
            look.HairID,
            look.FacialHairID,
            look.HeadID,
            look.ShoulderID,
            look.TorsoID,
            look.LegsID,
            look.ShoesID
        );

    /// <summary>The code that portraits have for the chosen hairstyle.</summary>
    public byte HairCode =>
        HairStyle switch
        {
            HairAssetID.Hair_M_HTSS => 12,
            HairAssetID.Hair_M_HTCS => 7,
            HairAssetID.Hair_M_HA => 3,
            HairAssetID.Hair_M_Bun => 15,
            HairAssetID.Hair_M_Curly => 13,
            HairAssetID.Hair_M_Dreads => 10,
            HairAssetID.Hair_M_Long => 2,
            HairAssetID.Hair_M_LTSS => 14,
            HairAssetID.Hair_M_Mohawk => 5,
            HairAssetID.Hair_M_SACS => 11,
            HairAssetID.Hair_M_STCS => 1,
            HairAssetID.Hair_M_VSTCS => 9,
            _ => 4,
        };

    public byte BeardCode =>
        BeardStyle switch
        {
            FacialHairAssetID.Beard_Long => 6,
            FacialHairAssetID.Beard_Medium => 3,
            FacialHairAssetID.Beard_Short => 7,
            _ => 1,
        };

    internal static Colour SkinOf(Colour chosen) => new(Tint(chosen.r) * Light.r, Tint(chosen.g) * Light.g, Tint(chosen.b) * Light.b);

    private static float Tint(float channel) => 1 + (channel - 1) * SkinTint;
}
