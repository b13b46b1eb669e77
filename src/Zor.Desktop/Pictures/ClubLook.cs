namespace Zor.Desktop;

/// <summary>What pictures need to know of a club. Colours are hex texts as the club records hold them, with or without "#".</summary>
/// <param name="Founded">The year on the badge; 0 leaves it to the id.</param>
/// <param name="ShortName">What stands on the badge; nothing takes the beginning of the name.</param>
/// <param name="Twin">Counts up when another club of the league would have the same motif on its badge.</param>
/// <param name="Nation">The code of the country for a national team; its id is that of the country below 0, so that no club has the same.</param>
public sealed record ClubLook(
    int Id,
    string Name,
    string Colour1,
    string Colour2,
    ClubKitStyle Kit = ClubKitStyle.Block,
    string? AwayColour1 = null,
    string? AwayColour2 = null,
    ClubKitStyle AwayKit = ClubKitStyle.Block,
    int Founded = 0,
    string ShortName = "",
    int Twin = 0,
    string? Nation = null
)
{
    /// <summary>A badge from a file, in place of the one that would be drawn.</summary>
    public PhotoRecipe? Photo { get; init; }

    /// <summary>What the user has designed for a club of his own.</summary>
    public DesignedLook? Own { get; init; }

    /// <summary>The whole kits that a data pack gives the club; without one the colours say all.</summary>
    public KitLook? HomeStrip { get; init; }

    public KitLook? AwayStrip { get; init; }

    public KitLook? KeeperStrip { get; init; }

    public PictureRecipe Badge => Nation == null ? new BadgeRecipe(this) : new NationalBadgeRecipe(Nation) { Photo = Photo };

    /// <summary>Draws the badge into a box of 100 units, for pictures of which it is a part.</summary>
    internal void DrawBadge(Sketch sketch)
    {
        if (Nation == null)
            new BadgeRecipe(this).Draw(sketch, small: true);
        else
            Badge.Draw(sketch.Canvas, 100, 100);
    }

    /// <summary>The grey shirt of a man without a club.</summary>
    public static ClubLook None { get; } = new(0, "", "#3B4A52", "#F4F7F5");

    /// <summary>Its name alone: the badge would name the club again, without end.</summary>
    public override string ToString() => Name;
}
