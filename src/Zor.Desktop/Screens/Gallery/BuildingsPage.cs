using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The club's buildings level by level.</summary>
public sealed class BuildingsPage : IGalleryPage
{
    private const int Levels = 10;

    private static readonly string[] Grounds =
    [
        "babaaaaa",
        "Cababaca",
        "Dacadaba",
        "Dcdaecca",
        "EdedFada",
        "FaFaGeFa",
        "GFGaGFFF",
        "HGGGHGGG",
        "IHHaIHHH",
        "IIIIIIII",
    ];

    public string Name => "Buildings";

    public int Order => 46;

    public Control Wide() =>
        PicturePages.Sheet([
            .. Enum.GetValues<BuildingKind>()
                .Select(kind =>
                    (
                        kind.ToString(),
                        (Control)
                            PicturePages.Wrap(
                                8,
                                Enumerable
                                    .Range(1, Levels)
                                    .Select(level =>
                                        PicturePages.Show(
                                            new BuildingRecipe(
                                                kind,
                                                level,
                                                SampleClubs.League[(level * 3 + (int)kind) % 20],
                                                Ground: Grounds[level - 1]
                                            ),
                                            168,
                                            140
                                        )
                                    )
                            )
                    )
                ),
        ]);
}
