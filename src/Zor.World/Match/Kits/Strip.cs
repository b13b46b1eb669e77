using ME;

namespace Zor.World;

/// <summary>What the outfield players of a side could wear in a match.</summary>
/// <param name="Kit">The kit of a data pack that it is; nothing for one that the game makes of these colours.</param>
internal sealed record Strip(Colour First, Colour Second, ClubKitStyle Style, Colour Shorts, Colour Socks, KitData? Kit = null)
{
    public Strip(KitData kit)
        : this(kit.shirtPrimaryColour, kit.shirtSecondaryColour, kit.shirtPattern, kit.shortsColour, kit.socksColour, kit) { }

    public static Strip Home(SeFixtureInfoTeamData side, KitData? kit) =>
        kit != null ? new(kit) : Of(side.colour, side.numberColour, StyleOf(side.kitID), side.shortsColour, side.socksColour);

    /// <summary>The second kits of the world's clubs are plain; who has designed his own wants to see it.</summary>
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

    /// <summary>What the eye takes this shirt for: its main colour, or what two that share it run into when seen from the stands.</summary>
    private Colour[] Looks =>
        Style is ClubKitStyle.Block or ClubKitStyle.Sleeves
            ? [First]
            : [First, new((First.r + Second.r) / 2f, (First.g + Second.g) / 2f, (First.b + Second.b) / 2f)];

    /// <summary>How hard it is to take one shirt for the other.</summary>
    public float DifferenceTo(Strip other) => Looks.SelectMany(_ => other.Looks, FixtureKitHelper.ColorDelta).Min();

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
