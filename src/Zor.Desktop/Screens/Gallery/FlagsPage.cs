using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Every flag by its code, the continents, and the badges of national teams.</summary>
public sealed class FlagsPage : IGalleryPage
{
    private static readonly string[] Teams =
        "ENG SCO WAL NIR IRL ESP ITA GER FRA NED POR BEL CRO SCG BRA ARG URU USA MEX JPN KOR AUS EGY KSA".Split(' ');

    public string Name => "Flags";

    public int Order => 43;

    public Control Wide() =>
        PicturePages.Sheet(
            ("Flags", PicturePages.Wrap(10, FlagBook.Codes.Select(code => PicturePages.Show(new FlagRecipe(code), 45, 30).Named(code)))),
            ("National teams", PicturePages.Wrap(12, Teams.Select(code => PicturePages.Show(new NationalBadgeRecipe(code), 56, 56)))),
            (
                "Continents",
                PicturePages.Wrap(
                    16,
                    ContinentRecipe
                        .Names.Select(name => PicturePages.Show(new ContinentRecipe(int.Parse(name[..2])), 96, 96).Named(name))
                        .Append(PicturePages.Show(new ContinentRecipe(0), 96, 96).Named("defaultcountry"))
                )
            )
        );
}
