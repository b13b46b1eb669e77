using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The ground of the user's club, with a corner that he thinks of building.</summary>
public sealed class StadiumGalleryPage() : CareerPage("Stadium", Constants.STADIUM_SCREEN, 219)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new(
                "corner",
                () =>
                {
                    ((Button)UI.GetInstance().Frame.FindShown(nameof(StadiumPos.SOUTH_EAST))!).Press();
                    ((StepBar)UI.GetInstance().Frame.FindShown("StandSlider")!).Choose(4);
                }
            ),
        ];
}
