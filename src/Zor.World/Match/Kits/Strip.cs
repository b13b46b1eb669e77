using ME;

namespace Zor.World;

/// <summary>A kit that the outfield players of a side could wear in a match.</summary>
/// <param name="Kit">The kit in the data pack; null for one that the game makes from these colours.</param>
internal sealed record Strip(Colour First, Colour Second, ClubKitStyle Style, Colour Shorts, Colour Socks, KitData? Kit = null)
{
    public Strip(KitData kit)
        : this(kit.shirtPrimaryColour, kit.shirtSecondaryColour, kit.shirtPattern, kit.shortsColour, kit.socksColour, kit) { }

    public static Strip Home(SeFixtureInfoTeamData side, KitData? kit) =>
        kit != null ? new(kit) : Of(side.colour, side.numberColour, StyleOf(side.kitID), side.shortsColour, side.socksColour);

    /// <summary>The second kit. It is plain for the clubs of the game, but keeps its pattern if the user has designed it.</summary>
    public static Strip Away(SeFixtureInfoTeamData side, KitData? kit) =>
        kit != null
            ? new(kit)
            : Of(
                side.colourAway,
                side.numberColourAway,
                side.shortsColourAway == "" ? ClubKitStyle.Block : StyleOf(side.kitIDAway),
                side.shortsColourAway,
                side.socksColourAway
            );

    public static Strip Plain(Colour colour) => new(colour, colour, ClubKitStyle.Block, colour, colour);

    /// <summary>
    /// The colours that spectators see from afar: the main colour and, for a patterned shirt, the mixture of its two colours.
    /// </summary>
    public Colour[] Looks =>
        Style is ClubKitStyle.Block or ClubKitStyle.Sleeves
            ? [First]
            : [First, new((First.r + Second.r) / 2f, (First.g + Second.g) / 2f, (First.b + Second.b) / 2f)];

    private static Strip Of(string first, string second, ClubKitStyle style, string shorts, string socks)
    {
        Colour one = LicencedKitData.HexToColour(first),
            other = LicencedKitData.HexToColour(second);
        return new(
            one,
            other,
            style,
            shorts == "" ? other : LicencedKitData.HexToColour(shorts),
            socks == "" ? one : LicencedKitData.HexToColour(socks)
        );
    }

    private static ClubKitStyle StyleOf(string kit) =>
        short.TryParse(kit, CultureInfo.InvariantCulture, out short id) ? Club.GetKitStyle(id) : ClubKitStyle.Block;
}
