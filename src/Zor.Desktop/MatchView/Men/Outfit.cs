using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The clothes of one kind of person in a match.</summary>
/// <param name="Badge">The club whose badge is on the chest; null for none.</param>
/// <param name="Sponsor">The number of the sponsor on the shirt; 0 for none.</param>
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
    int Sponsor = 0,
    bool Gloves = false
)
{
    /// <summary>Whether he wears trousers, which hide his legs.</summary>
    public bool HasTrousers { get; init; }

    /// <summary>Whether his boots are black, as a referee's. Players choose their own.</summary>
    public bool IsOfReferee { get; init; }

    /// <summary>The kit from a data pack, if there is one. It has more details than the colours here.</summary>
    public KitLook? Strip { get; init; }

    public static Outfit Of(FixtureKitHelper kits, PitchPlayerType type, ClubLook? badge = null)
    {
        var colours = Array.ConvertAll(kits.GetColourUsingPlayerType(type), Shade.ToSkia);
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
            type switch
            {
                PitchPlayerType.HOME_PLAYER or PitchPlayerType.HOME_GOALKEEPER => kits.homeSponsor,
                PitchPlayerType.AWAY_PLAYER or PitchPlayerType.AWAY_GOALKEEPER => kits.awaySponsor,
                _ => 0,
            },
            type is PitchPlayerType.HOME_GOALKEEPER or PitchPlayerType.AWAY_GOALKEEPER
        )
        {
            Strip = KitLook.Of(kits.GetKit(type)),
            IsOfReferee = type is PitchPlayerType.REFEREE or PitchPlayerType.LINESMAN,
        };
    }

    /// <summary>A kit of a club, whatever it would wear in a particular match.</summary>
    public static Outfit Of(ClubLook club, KitKind kind = KitKind.Home)
    {
        var recipe = new KitRecipe(club, kind);
        var (first, second, style) = recipe.Colours();
        SKColor shorts = second,
            socks = first;
        if (club.Own is { } own)
            (shorts, socks) =
                kind == KitKind.Away ? (Shade.Of(own.AwayShorts), Shade.Of(own.AwaySocks)) : (Shade.Of(own.Shorts), Shade.Of(own.Socks));
        if (recipe.Strip is { } strip)
            (shorts, socks) = (strip.Kit.shortsColour.ToSkia(), strip.Kit.socksColour.ToSkia());
        return new(first, second, style, shorts, socks, Shade.InkOn(first), Shade.InkOn(second), Shade.InkOn(shorts), club)
        {
            Strip = recipe.Strip,
        };
    }
}
