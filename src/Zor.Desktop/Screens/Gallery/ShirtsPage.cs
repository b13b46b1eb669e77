using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The five patterns, each as home, away and goalkeeper's shirt, from behind and from the front.</summary>
public sealed class ShirtsPage : IGalleryPage
{
    private static readonly string[] Surnames = ["Okonjolu", "Vallorin", "Gallowby", "Holtvik", "van der Lindenhof"];

    public string Name => "Shirts";

    public int Order => 42;

    public Control Wide() =>
        PicturePages.Sheet(
            ("From behind", PicturePages.Wrap(12, Shirts(front: false, 108))),
            (
                "Names in other scripts",
                PicturePages.Wrap(
                    12,
                    SampleClubs.OtherScripts.Select(club =>
                        PicturePages.Show(new KitRecipe(club, Number: 10, Name: club.Name.Split(' ')[0]), 108, 108)
                    )
                )
            ),
            ("From the front", PicturePages.Wrap(12, Shirts(front: true, 108))),
            ("Whole kits of data packs", PicturePages.Wrap(12, Whole(108))),
            (
                "In a list",
                PicturePages.Wrap(
                    12,
                    SampleClubs.League.Select((club, index) => PicturePages.Show(new KitRecipe(club, Number: index + 1), 40, 40))
                )
            )
        );

    private static IEnumerable<Control> Whole(double size)
    {
        var (violet, lemon) = (Colour.FromHex("4B2CA0"), Colour.FromHex("F5E14B"));
        var letters = new KitTextData(lemon, Colour.Black, true, 1);
        foreach (var font in Enum.GetValues<KitFont>())
        {
            var kit = new KitData(
                violet,
                Colour.White,
                ClubKitStyle.Hoops,
                lemon,
                violet,
                lemon,
                null,
                letters,
                letters,
                letters,
                font,
                ""
            );
            var club = SampleClubs.League[0] with
            {
                Colour1 = "4B2CA0",
                Colour2 = "FFFFFF",
                Kit = kit.shirtPattern,
                HomeStrip = KitLook.Of(kit),
            };
            yield return PicturePages.Show(new KitRecipe(club, Number: 24, Name: Surnames[0]), size, size).Named($"{font}");
            if (font == KitFont.Plain)
                yield return PicturePages.Show(new FaceRecipe(11, Club: club), size, size).Named("worn");
        }
    }

    private static IEnumerable<Control> Shirts(bool front, double size) =>
        from style in Enum.GetValues<ClubKitStyle>()
        let club = SampleClubs.League.First(club => club.Kit == style)
        from kind in Enum.GetValues<KitKind>()
        select PicturePages
            .Show(new KitRecipe(club, kind, kind == KitKind.Keeper ? 1 : 7 + (int)style, Surnames[(int)style], front), size, size)
            .Named($"{style}, {kind.ToString().ToLowerInvariant()}");
}
