using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// A badge and some lines of text on a pitch in the user's colours, with the opinion and the wishes of his board beside them.
/// </summary>
public sealed class ClubGround : Border
{
    /// <param name="scene">A picture below the rest, which takes all the room that is left.</param>
    public ClubGround(PictureRecipe? badge, Control judges, bool compact, PictureRecipe? scene, params TextBlock[] lines)
    {
        double gap = compact ? 16 : 32;
        var words = Pose.Column(compact ? 2 : 6);
        words.VerticalAlignment = VerticalAlignment.Center;
        foreach (var line in lines.Where(line => line.Text is not (null or "")))
        {
            line.Classes.Add("clubOn");
            words.Children.Add(line);
        }
        (judges.Width, judges.VerticalAlignment, judges[DockPanel.DockProperty]) = (
            compact ? 540 : 800,
            VerticalAlignment.Center,
            Dock.Right
        );
        Classes.Add("panel");
        ClipToBounds = true;
        MinHeight = compact ? 148 : 248;
        var ground = PitchLines.OfClub();
        (ground.Stripes, ground.Box, ground.Circle) = (16, 0, MinHeight * .41);
        Child = new Panel
        {
            Children =
            {
                ground,
                new Picture
                {
                    Recipe = scene,
                    IsVisible = scene != null,
                    Margin = new Thickness(0, MinHeight * .9, 0, 0),
                },
                new DockPanel
                {
                    VerticalAlignment = scene == null ? VerticalAlignment.Stretch : VerticalAlignment.Top,
                    Margin = new Thickness(gap, compact ? 12 : 24, compact ? 12 : 24, compact ? 12 : 24),
                    HorizontalSpacing = gap,
                    Children =
                    {
                        judges,
                        new Picture(badge, compact ? 96 : 168) { VerticalAlignment = VerticalAlignment.Center },
                        words,
                    },
                },
            },
        };
    }
}
