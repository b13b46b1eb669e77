using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Badges large and as small as tables show them.</summary>
public sealed class BadgesPage : IGalleryPage
{
    private const int Count = 100;

    public string Name => "Badges";

    public int Order => 40;

    public Control Wide()
    {
        var league = BadgeDesigner.WithoutTwins(SampleClubs.League, []).ToList();
        return PicturePages.Sheet(
            (
                "A league: no two clubs share a figure",
                PicturePages.Wrap(
                    12,
                    league.Select(club =>
                        Pose.Column(
                            8,
                            PicturePages.Show(new BadgeRecipe(club), 76, 76),
                            Pose.Row(8, PicturePages.Show(new BadgeRecipe(club), 40, 40), PicturePages.Show(new BadgeRecipe(club), 24, 24))
                        )
                    )
                )
            ),
            (
                "Names in other scripts",
                PicturePages.Wrap(
                    16,
                    from club in SampleClubs.OtherScripts
                    from turn in Enumerable.Range(0, 3)
                    select PicturePages.Show(new BadgeRecipe(club with { Id = club.Id + 10 * turn }), 108, 114)
                )
            ),
            (
                $"{Count} more, from id, name, colours and shirt",
                PicturePages.Wrap(
                    16,
                    Enumerable.Range(101, Count).Select(id => PicturePages.Show(new BadgeRecipe(SampleClubs.Of(id)), 72, 76))
                )
            ),
            (
                "The same at the size of a table row",
                PicturePages.Wrap(
                    10,
                    Enumerable.Range(101, Count).Select(id => PicturePages.Show(new BadgeRecipe(SampleClubs.Of(id)), 24, 24))
                )
            )
        );
    }
}
