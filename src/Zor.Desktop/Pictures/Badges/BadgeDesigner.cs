using System.Text.RegularExpressions;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Gives every club a badge of its own that suits its name and its shirt.</summary>
public static class BadgeDesigner
{
    // The possible backgrounds of badges. Where the field is null, it has the pattern of the club's shirt. Such patterns are used in no
    // other row, so that no two rows can look alike.
    // csharpier-ignore
    private static readonly (BadgeShape Shape, BadgeField? Field, bool Swapped)[] Grounds =
    [
        (BadgeShape.Shield, BadgeField.Plain, false), (BadgeShape.Circle, BadgeField.Plain, false), (BadgeShape.Squared, null, false),
        (BadgeShape.Shield, null, false), (BadgeShape.Circle, null, true), (BadgeShape.Pointed, BadgeField.Chief, false),
        (BadgeShape.Shield, BadgeField.Sash, false), (BadgeShape.Sheriff, BadgeField.Plain, false), (BadgeShape.Squared, BadgeField.Chief, false),
        (BadgeShape.Circle, BadgeField.Plain, true), (BadgeShape.Shield, BadgeField.Quarters, false), (BadgeShape.Diamond, BadgeField.Plain, false),
        (BadgeShape.Squared, BadgeField.Plain, true), (BadgeShape.Shield, BadgeField.Chief, false), (BadgeShape.Circle, null, false),
        (BadgeShape.Pointed, null, false), (BadgeShape.Shield, BadgeField.Saltire, false), (BadgeShape.Squared, BadgeField.Quarters, false),
        (BadgeShape.Sheriff, BadgeField.Chief, false), (BadgeShape.Circle, BadgeField.Quarters, false), (BadgeShape.Shield, BadgeField.Plain, true),
        (BadgeShape.Squared, BadgeField.Sash, false), (BadgeShape.Pointed, BadgeField.Plain, false), (BadgeShape.Shield, null, true),
        (BadgeShape.Diamond, null, false), (BadgeShape.Circle, BadgeField.Sash, false), (BadgeShape.Squared, BadgeField.Plain, false),
        (BadgeShape.Shield, BadgeField.Chief, true), (BadgeShape.Sheriff, null, false), (BadgeShape.Pointed, BadgeField.Saltire, false),
    ];

    private static readonly string[] Figures = (
        "Lion Anchor Eagle Castle Horse Sun Bull ShipWheel Owl Tree Sword Stag Lighthouse Bee FlowerPoppy Ram Star Crown "
        + "Wolf Bridge Fish Pickaxe Bear Barley ChessKnight Waves Bird Key Clover Dolphin Mountain Fire ChessRook Sheep FleurDeLis Ferry Elephant "
        + "CompassRose PineTree Cow Bell Snake SailBoat UnicornVariant Feather LightningBolt Church Duck AxeBattle LeafMaple Horseshoe Turkey FlowerTulip "
        + "BowArrow Turtle ChessQueen Anvil Shark FruitGrapes WindTurbine Rabbit Moon CrossCeltic Spear Butterfly PalmTree Kangaroo Snowflake Bugle "
        + "Pillar Pitchfork Spider Torch Penguin Soccer ChessKing Volcano SwordCross Bat FlowerLotus Train CrossBolnisi Hops Factory ChessBishop "
        + "Paw Leaf"
    ).Split(' ');

    private static readonly (Regex Name, string[] Motifs)[] ByName =
    [
        (Words("port|dock|harbour|ferry|quay|haven|hafen|hamn|havn|puerto"), ["Anchor", "ShipWheel", "Lighthouse", "Ferry", "SailBoat"]),
        (Words("castle|keep|tower|fort|burg|schloss|castel|castro|torre|borg"), ["Castle", "ChessRook", "Key", "SwordCross"]),
        (Words("bridge|ford|br(ü|u)ck|pont|puente|bro$"), ["Bridge", "Waves", "Fish"]),
        (Words("mill|wick|m(ü|o)hl|molen|molin"), ["WindTurbine", "Barley"]),
        (Words("king|queen|crown|royal|k(ö|o)nig|real|reg(io|al)"), ["Crown", "ChessQueen", "ChessKing", "Lion"]),
        (Words("wood|oak|forest|ash|thorn|green|wald|skog|bosque|bosco|selva"), ["Tree", "PineTree", "FlowerPoppy", "Stag", "Leaf"]),
        (Words("moor|dale|vale|fell|hill|berg|mont|sierra|alp"), ["Stag", "Ram", "Mountain", "Horse"]),
        (Words("bay|sea|sand|salt|mere|water|strand|costa|mar$|lago"), ["Bird", "Waves", "Dolphin", "Duck"]),
        (Words("^st |saint|abbey|minster|^san(ta|to)? |^sankt "), ["Church", "Bell", "CrossCeltic", "Key", "Eagle"]),
    ];

    // Has no common factor with the number of designs. So clubs with successive ids all get different designs, until every design has been
    // used.
    private const long Stride = 1597;

    // How often a club can look for another figure that suits its name. After that, it takes any.
    private const int NamedTries = 4;

    public static BadgeDesign Design(ClubLook club)
    {
        var designs = Grounds.Length * Figures.Length;
        var number = (int)((club.Id * Stride + club.Twin) % designs + designs) % designs;
        var (shape, field, swapped) = Grounds[number / Figures.Length];
        var picks = new Picks(club.Id * 7L + club.Twin * 9973L + 1);
        var year = 1870 + picks.Below(60);
        if (club.Founded > 0)
            year = club.Founded;
        var suiting = Array.Find(ByName, row => row.Name.IsMatch(club.Name)).Motifs;
        var motif =
            suiting is not null && club.Twin < NamedTries && picks.Next() < .8
                ? picks.From<string>(suiting)
                : Figures[number % Figures.Length];
        return new BadgeDesign(shape, field ?? OfShirt(club.Kit), motif, year, swapped);
    }

    /// <summary>
    /// Raises <see cref="ClubLook.Twin"/> until a club has another figure than clubs of about its strength, which it meets in a league now
    /// or after promotions. Its badge must also differ from all in <paramref name="worn"/>, to which it is added. The order of the clubs
    /// must not change during a career, or badges would change, too.
    /// </summary>
    public static IEnumerable<ClubLook> WithoutTwins(IEnumerable<ClubLook> strongestFirst, HashSet<BadgeRecipe> worn)
    {
        var taken = new Queue<string>();
        foreach (var club in strongestFirst)
        {
            if (club.Own != null)
            {
                yield return club;
                continue;
            }
            var settled = club;
            while (taken.Contains(Design(settled).Motif) || !worn.Add(Bare(settled)))
                settled = settled with { Twin = settled.Twin + 1 };
            yield return settled;
            taken.Enqueue(Design(settled).Motif);
            // Some figures must stay free for the next clubs.
            if (taken.Count > Figures.Length * 9 / 10)
                taken.Dequeue();
        }
    }

    // The badge without its letters, as small places show it.
    private static BadgeRecipe Bare(ClubLook club) => new(new ClubLook(0, "", club.Colour1, club.Colour2), Design(club) with { Year = 0 });

    private static BadgeField OfShirt(ClubKitStyle kit) =>
        kit switch
        {
            ClubKitStyle.Stripes => BadgeField.Stripes,
            ClubKitStyle.Hoops => BadgeField.Hoops,
            ClubKitStyle.HalfHalf => BadgeField.Halves,
            ClubKitStyle.Sleeves => BadgeField.Chevron,
            _ => BadgeField.Pile,
        };

    private static Regex Words(string pattern) => new(pattern, RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
}
