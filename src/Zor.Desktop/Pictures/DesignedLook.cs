namespace Zor.Desktop;

/// <summary>What only a club of the user's own has: a badge after his design, and colours of its own for shorts and socks.</summary>
public sealed record DesignedLook(BadgeDesign Badge, string Shorts, string Socks, string AwayShorts, string AwaySocks)
{
    private const int MostLetters = 3;

    /// <summary>How a club of this design looks on every page.</summary>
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

    /// <summary>The figure of a motif by its name among <see cref="Motifs"/>; nothing for letters.</summary>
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
            // A later version of the game may know more.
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
