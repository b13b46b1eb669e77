using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Portraits: a squad on cards and in table rows, men of other clubs, and managers.</summary>
public sealed class FacesPage : IGalleryPage
{
    private const int Squad = 25;

    public string Name => "Faces";

    public int Order => 41;

    public Control Wide() =>
        PicturePages.Sheet(
            ("A squad of 25, as on cards", PicturePages.Wrap(8, SquadFaces().Select(face => PicturePages.Portrait(face, 132, 165)))),
            ("The same squad in table rows", PicturePages.Wrap(8, SquadFaces().Select(face => PicturePages.Portrait(face, 40, 40)))),
            (
                "Boys of the academy",
                PicturePages.Wrap(
                    8,
                    Enumerable
                        .Range(0, 16)
                        .Select(index =>
                            PicturePages.Portrait(
                                new FaceRecipe(
                                    index * 53 + 11,
                                    16 + index % 2,
                                    HairColour: (byte)(index % 9),
                                    Hair: (byte)(index % 13),
                                    Beard: (byte)(index % 7),
                                    Club: SampleClubs.League[index / 8]
                                ),
                                132,
                                165
                            )
                        )
                )
            ),
            (
                "Managers in suits and tracksuits",
                PicturePages.Wrap(
                    8,
                    Enumerable
                        .Range(0, 12)
                        .Select(index =>
                            PicturePages.Portrait(
                                new FaceRecipe(
                                    index * 77 + 9,
                                    38 + index * 2,
                                    Club: SampleClubs.League[index],
                                    Dress: index % 2 == 0 ? FaceDress.Suit : FaceDress.Tracksuit
                                ),
                                132,
                                165
                            )
                        )
                )
            ),
            (
                "Users, as they have made themselves",
                PicturePages.Wrap(8, SampleLooks.All.Select(face => PicturePages.Portrait(face, 132, 165)))
            ),
            (
                "Players of a league",
                PicturePages.Wrap(
                    8,
                    Enumerable
                        .Range(0, 60)
                        .Select(index =>
                            PicturePages.Portrait(
                                new FaceRecipe(index * 7 + 3, 18 + index % 19, Club: SampleClubs.League[index % 20]),
                                96,
                                96
                            )
                        )
                )
            )
        );

    private static IEnumerable<FaceRecipe> SquadFaces() =>
        Enumerable.Range(0, Squad).Select(index => new FaceRecipe(index * 31 + 1003, 17 + index * 7 % 20, Club: SampleClubs.League[0]));
}
