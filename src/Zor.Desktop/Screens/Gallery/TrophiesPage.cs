using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Trophies of every kind of competition, their marks, and what stands for a missing picture.</summary>
public sealed class TrophiesPage : IGalleryPage
{
    private static readonly string[] Competitions =
    [
        "First Division",
        "National Cup",
        "Super Cup",
        "Charity Shield",
        "Champions Trophy",
        "Youth League",
        "Second Division",
    ];

    public string Name => "Trophies";

    public int Order => 44;

    public Control Wide() =>
        PicturePages.Sheet([
            .. Enum.GetValues<TrophyKind>()
                .Where(kind => kind != TrophyKind.General)
                .Select(kind =>
                    (
                        kind.ToString(),
                        (Control)
                            PicturePages.Wrap(
                                16,
                                Enumerable.Range(1, 14).Select(id => PicturePages.Show(Trophy(kind, id), 84, 100).Named(NameOf(kind, id)))
                            )
                    )
                ),
            (
                "Competition marks, the general trophy and placeholders",
                PicturePages.Wrap(
                    20,
                    Competitions
                        .Select((name, id) => PicturePages.Show(new MarkRecipe(id + 1, MarkRecipe.LettersOf(name)), 64, 64))
                        .Append(PicturePages.Show(TrophyRecipe.General, 64, 84))
                        .Concat(Enum.GetValues<PlaceholderKind>().Select(kind => PicturePages.Show(new PlaceholderRecipe(kind), 72, 80)))
                )
            ),
        ]);

    // As data name them.
    private static string NameOf(TrophyKind kind, int id) =>
        kind switch
        {
            TrophyKind.League => $"League - {id}",
            TrophyKind.Cup => $"ENG - {id}",
            TrophyKind.Continental => $"Cont - {id}",
            _ => $"IntCup{id}",
        };

    // Every third one has been won by somebody.
    private static TrophyRecipe Trophy(TrophyKind kind, int id) =>
        id % 3 == 0 ? new(kind, id, Ribbon1: SampleClubs.League[id].Colour1, Ribbon2: SampleClubs.League[id].Colour2) : new(kind, id);
}
