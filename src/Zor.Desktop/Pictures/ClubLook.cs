namespace Zor.Desktop;

/// <summary>What pictures need to know of a club. Colours are hex texts as the club records hold them, with or without "#".</summary>
/// <param name="Founded">The year on the badge; 0 chooses one by the id.</param>
/// <param name="ShortName">The words on the badge; null uses the beginning of the name.</param>
/// <param name="Twin">A number that is raised until no other club of the league has the same figure on its badge.</param>
/// <param name="Nation">
/// The country's code for a national team, otherwise null. The id of a national team is the country's id below 0, so that no club has the
/// same.
/// </param>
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
    /// <summary>A badge from a file, which replaces the drawn one.</summary>
    public PhotoRecipe? Photo { get; init; }

    /// <summary>What the user has designed for a club of his own.</summary>
    public DesignedLook? Own { get; init; }

    /// <summary>The complete kits that a data pack gives the club. Without them, the colours decide everything.</summary>
    public KitLook? HomeStrip { get; init; }

    public KitLook? AwayStrip { get; init; }

    public KitLook? KeeperStrip { get; init; }

    public PictureRecipe Badge => Nation == null ? new BadgeRecipe(this) : new NationalBadgeRecipe(Nation) { Photo = Photo };

    /// <summary>Draws the badge into a box of 100 units, for pictures that contain it.</summary>
    internal void DrawBadge(Sketch sketch)
    {
        if (Nation == null)
            new BadgeRecipe(this).Draw(sketch, small: true);
        else
            Badge.Draw(sketch.Canvas, 100, 100);
    }

    /// <summary>The look of players without a club, who wear a grey shirt.</summary>
    public static ClubLook None { get; } = new(0, "", "#3B4A52", "#F4F7F5");

    /// <summary>Only the name. The badge belongs to the club and would name it again, without end.</summary>
    public override string ToString() => Name;
}
