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
            ("From the front", PicturePages.Wrap(12, Shirts(front: true, 108))),
            (
                "In a list",
                PicturePages.Wrap(
                    12,
                    SampleClubs.League.Select((club, index) => PicturePages.Show(new KitRecipe(club, Number: index + 1), 40, 40))
                )
            )
        );

    private static IEnumerable<Control> Shirts(bool front, double size) =>
        from style in Enum.GetValues<ClubKitStyle>()
        let club = SampleClubs.League.First(club => club.Kit == style)
        from kind in Enum.GetValues<KitKind>()
        select PicturePages
            .Show(new KitRecipe(club, kind, kind == KitKind.Keeper ? 1 : 7 + (int)style, Surnames[(int)style], front), size, size)
            .Named($"{style}, {kind.ToString().ToLowerInvariant()}");
}
