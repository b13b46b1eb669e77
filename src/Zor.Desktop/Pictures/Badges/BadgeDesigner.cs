using System.Text.RegularExpressions;
using Material.Icons;
using Zor.Core;
using static Material.Icons.MaterialIconKind;

namespace Zor.Desktop;

/// <summary>Gives every club a badge of its own that suits its name and its shirt.</summary>
public static class BadgeDesigner
{
    static readonly (Regex Name, MaterialIconKind[] Motifs)[] ByName =
    [
        (Words("port|dock|harbour|ferry|quay|haven"), [Anchor, ShipWheel, Lighthouse]),
        (Words("castle|keep|tower|fort"), [Castle, ChessRook, Key]),
        (Words("bridge|ford"), [Bridge, Waves]),
        (Words("mill|wick"), [Pinwheel, Barley]),
        (Words("king|queen|crown|royal"), [Crown, ChessQueen, ChessKing]),
        (Words("wood|oak|forest|ash|thorn|green"), [Tree, PineTree, FlowerTulip]),
        (Words("moor|dale|vale|fell|hill"), [Sheep, Mountain, Horse]),
        (Words("bay|sea|sand|salt|mere|water"), [Bird, Wave, Duck]),
        (Words("^st |saint|abbey|minster"), [Church, Bell, CrossCeltic]),
    ];

    static readonly MaterialIconKind[] Emblems =
        [Unicorn, ChessKnight, Owl, Bird, Bee, Sheep, Cow, Elephant, Dolphin, Fish, Snake, WhiteBalanceSunny, Star, Soccer, Hammer, Pickaxe, Sword, Fire, FlowerPoppy];

    public static BadgeDesign Design(ClubLook club)
    {
        var picks = new Picks(club.Id * 7L + club.Twin * 9973L + 1);
        var named = Array.Find(ByName, row => row.Name.IsMatch(club.Name)).Motifs;
        var shape = picks.From<BadgeShape>([BadgeShape.Shield, BadgeShape.Shield, BadgeShape.Shield, BadgeShape.Circle, BadgeShape.Circle, BadgeShape.Circle,
            BadgeShape.Squared, BadgeShape.Squared, BadgeShape.Pointed, BadgeShape.Sheriff, BadgeShape.Diamond]);
        var field = shape is BadgeShape.Diamond or BadgeShape.Circle ? BadgeField.Plain
            : club.Kit != ClubKitStyle.Block && picks.Next() < .45 ? BadgeField.Stripes
            : picks.From<BadgeField>([BadgeField.Plain, BadgeField.Chief, BadgeField.Halves, BadgeField.Sash, BadgeField.Quarters, BadgeField.Saltire]);
        var motif = named is not null && picks.Next() < .8 ? picks.From<MaterialIconKind>(named) : picks.From<MaterialIconKind>(Emblems);
        return new BadgeDesign(shape, field, motif, 1870 + picks.Below(60));
    }

    static Regex Words(string pattern) => new(pattern, RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
}
