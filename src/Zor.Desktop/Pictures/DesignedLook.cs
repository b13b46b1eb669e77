namespace Zor.Desktop;

/// <summary>What only a club has that the user has created: a badge of his design, and separate colours for shorts and socks.</summary>
public sealed record DesignedLook(BadgeDesign Badge, string Shorts, string Socks, string AwayShorts, string AwaySocks)
{
    private const int MostLetters = 3;

    /// <summary>The look of a created club on every page.</summary>
    public static ClubLook Of(CreatedClubData club, short id = 0, int founded = 0)
    {
        var (home, away) = (KitLoader.Worn(club.HomeKit), KitLoader.Worn(club.AwayKit));
        return new ClubLook(
            id,
            club.ClubName,
            home.PrimColour,
            home.SecColour,
            StyleOf(home),
            away.PrimColour,
            away.SecColour,
            StyleOf(away),
            founded
        )
        {
            Own = new(Design(club.BadgeData, founded), home.ShortsColour, home.SocksColour, away.ShortsColour, away.SocksColour),
        };
    }

    /// <summary>The name of a motif's figure among <see cref="Motifs"/>; null for letters.</summary>
    public static string? FigureOf(MotifStyleAssetID motif) =>
        motif switch
        {
            MotifStyleAssetID.Letters => null,
            MotifStyleAssetID.Sapling => "Sprout",
            MotifStyleAssetID.Football => "Soccer",
            MotifStyleAssetID.Ship => "SailBoat",
            MotifStyleAssetID.Lightning => "LightningBolt",
            MotifStyleAssetID.Rose => "FlowerPoppy",
            MotifStyleAssetID.Unicorn => "UnicornVariant",
            _ when Enum.IsDefined(motif) => motif.ToString(),
            // The design may come from a later version of the game that has more motifs.
            _ => nameof(MotifStyleAssetID.Star),
        };

    public static BadgeShape ShapeOf(BadgeStyleAssetID style) =>
        Enum.TryParse<BadgeShape>(style.ToString(), out var shape) ? shape : BadgeShape.Shield;

    public static BadgeDesign Design(CreateClubBadgeData badge, int founded)
    {
        var shape = ShapeOf((BadgeStyleAssetID)badge.BadgeStyle);
        string? figure = FigureOf((MotifStyleAssetID)badge.Motif);
        return new BadgeDesign(
            shape,
            shape == BadgeShape.Circle ? BadgeField.Plain : BadgeField.Chief,
            figure ?? "",
            founded,
            Letters: figure == null ? Initials(badge.TeamName) : null,
            MotifColour: badge.MotifCol,
            RingColour: badge.BadgeSecCol
        )
        {
            Colours = (badge.BadgePrimCol, badge.BadgeSecCol),
            Lettering = (badge.TeamName, badge.TeamNameCol),
        };
    }

    public static string Initials(string name) =>
        string.Concat(name.Split(' ', StringSplitOptions.RemoveEmptyEntries).Take(MostLetters).Select(word => word[..1]))
            .ToUpperInvariant();

    private static ClubKitStyle StyleOf(CreateClubKitData kit) => Club.GetKitStyle(CreateClubKitData.GetStyleIDFromIndex(kit.Style));
}
