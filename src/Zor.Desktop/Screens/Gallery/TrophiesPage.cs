using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Trophies of every kind of competition, their small marks, and the pictures that replace a missing one.</summary>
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

    // The name by which the game's data refer to a trophy.
    private static string NameOf(TrophyKind kind, int id) =>
        kind switch
        {
            TrophyKind.League => $"League - {id}",
            TrophyKind.Cup => $"ENG - {id}",
            TrophyKind.Continental => $"Cont - {id}",
            _ => $"IntCup{id}",
        };

    // Every third trophy has a ribbon in the colours of a winner.
    private static TrophyRecipe Trophy(TrophyKind kind, int id) =>
        id % 3 == 0 ? new(kind, id, Ribbon1: SampleClubs.League[id].Colour1, Ribbon2: SampleClubs.League[id].Colour2) : new(kind, id);
}
