using SkiaSharp;

namespace Zor.Desktop;

/// <summary>What the men of one kind wear in a match.</summary>
/// <param name="Badge">The club whose badge is on the chest; nothing leaves it bare.</param>
/// <param name="Sponsor">What is written below it.</param>
sealed record Outfit(
    SKColor Shirt,
    SKColor Second,
    ClubKitStyle Pattern,
    SKColor Shorts,
    SKColor Socks,
    SKColor Letters,
    SKColor Edge,
    SKColor ShortsLetters,
    ClubLook? Badge = null,
    string Sponsor = "",
    bool Gloves = false
)
{
    public static Outfit Of(FixtureKitHelper kits, PitchPlayerType type, ClubLook? badge = null, string sponsor = "")
    {
        var colours = Array.ConvertAll(kits.GetColourUsingPlayerType(type), Paint);
        return new(
            colours[FixtureKitHelper.PRIMARY],
            colours[FixtureKitHelper.SECONDARY],
            kits.GetKitPattern(type),
            colours[FixtureKitHelper.SHORTS],
            colours[FixtureKitHelper.SOCKS],
            colours[FixtureKitHelper.NUMBER_1],
            colours[FixtureKitHelper.NUMBER_2],
            colours[FixtureKitHelper.SHORTS_NUMBER_2],
            badge,
            sponsor,
            type is PitchPlayerType.HOME_GOALKEEPER or PitchPlayerType.AWAY_GOALKEEPER
        );
    }

    /// <summary>The club's own kit, away from any match.</summary>
    public static Outfit Of(ClubLook club)
    {
        var (first, second, style) = new KitRecipe(club).Colours();
        return new(first, second, style, second, first, Shade.InkOn(first), Shade.InkOn(second), Shade.InkOn(second), club);
    }

    private static SKColor Paint(Colour colour) => new((byte)(colour.r * 255), (byte)(colour.g * 255), (byte)(colour.b * 255));
}
