using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The colours and cuts of everything that the user can wear.</summary>
static class Wardrobe
{
    private static readonly SKColor Black = Shade.Of("#1D2024"),
        Grey = Shade.Of("#6B7177"),
        Purple = Shade.Of("#4B2D5E"),
        Red = Shade.Of("#B3262E"),
        Blue = Shade.Of("#1F4FA8"),
        White = Shade.Of("#F1F2EF"),
        Beige = Shade.Of("#CDB48E"),
        Peach = Shade.Of("#F2BE9C"),
        Navy = Shade.Of("#1C2B4A");

    /// <summary>The cut and colour of a garment, and a second colour for a tie or other details.</summary>
    public static (Cut Cut, SKColor Cloth, SKColor Second) Of(TorsoAssetID torso) =>
        torso switch
        {
            TorsoAssetID.SuitBlazerTieGrey => (Cut.Blazer, Grey, Navy),
            TorsoAssetID.SuitBlazerTiePurple => (Cut.Blazer, Purple, Shade.Of("#C9A13B")),
            TorsoAssetID.JumperCrewDBlue => (Cut.Jumper, Navy, White),
            TorsoAssetID.JumperCrewBeige => (Cut.Jumper, Beige, White),
            TorsoAssetID.ShirtLongWhite => (Cut.Shirt, White, Shade.Of("#D4D8D9")),
            TorsoAssetID.ShirtLongPeach => (Cut.Shirt, Peach, Shade.Of("#DDA27E")),
            TorsoAssetID.TracksuitZippedRed => (Cut.Jacket, Red, White),
            TorsoAssetID.TracksuitZippedBlue => (Cut.Jacket, Blue, White),
            TorsoAssetID.TShirtShortWhite => (Cut.TShirt, White, Shade.Of("#D4D8D9")),
            TorsoAssetID.TShirtShortBlack => (Cut.TShirt, Black, Shade.Of("#33383D")),
            TorsoAssetID.TShirtShortBlue => (Cut.TShirt, Blue, Shade.Of("#173C80")),
            _ => (Cut.Blazer, Black, Red),
        };

    /// <summary>The colours of trousers and of the stripe down their sides. Both are the same where there is no stripe.</summary>
    public static (SKColor Cloth, SKColor Stripe) Of(LegsAssetID legs) =>
        legs switch
        {
            LegsAssetID.TrousersSuitGrey => (Grey, Grey),
            LegsAssetID.TrousersSuitPurple => (Purple, Purple),
            LegsAssetID.TracksuitPlainRed => (Red, White),
            LegsAssetID.TracksuitPlainBlue => (Blue, White),
            LegsAssetID.JeansBootCutDarkWash => (Shade.Of("#26364F"), Shade.Of("#1C2940")),
            LegsAssetID.JeansBootCutLightWash => (Shade.Of("#7F9CBB"), Shade.Of("#6785A6")),
            _ => (Black, Black),
        };

    public static bool AreTrainers(ShoesAssetID shoes) => shoes >= ShoesAssetID.TrainerSambaBlueRed;

    /// <summary>The colours of shoes: the leather, the marks on it, and the sole.</summary>
    public static (SKColor Upper, SKColor Marks, SKColor Sole) Of(ShoesAssetID shoes) =>
        shoes switch
        {
            ShoesAssetID.SmartLacedBrown => (Shade.Of("#6B4021"), Shade.Of("#4A2B15"), Shade.Of("#2B1A0E")),
            ShoesAssetID.TrainerSambaBlueRed => (Blue, Red, White),
            ShoesAssetID.TrainerSambaBlackWhite => (Black, White, White),
            _ => (Shade.Of("#16181B"), Shade.Of("#34383D"), SKColors.Black),
        };

    public static bool IsCap(HeadAssetID head) => head >= HeadAssetID.CapBaseballRed;

    public static SKColor Of(HeadAssetID head) =>
        head switch
        {
            HeadAssetID.BeanieSingleBlue or HeadAssetID.CapBaseballBlue => Blue,
            HeadAssetID.CapBaseballRed => Red,
            _ => Black,
        };

    /// <summary>The colours of a scarf. Both are the same if it has only one.</summary>
    public static (SKColor First, SKColor Second) Of(ShoulderAssetID scarf) =>
        scarf switch
        {
            ShoulderAssetID.ScarfSingleBlue => (Blue, Blue),
            ShoulderAssetID.ScarfSingleRed => (Red, Red),
            _ => (White, Black),
        };
}
