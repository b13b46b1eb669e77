using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A badge and some lines in the middle of a pitch in the user's colours: what his board wants of him.</summary>
public sealed class ClubGround : Border
{
    public ClubGround(PictureRecipe badge, bool compact, params TextBlock[] lines)
    {
        double size = compact ? 104 : 184;
        var words = Pose.Column(
            compact ? 5 : 10,
            new Picture(badge, size) { HorizontalAlignment = HorizontalAlignment.Center, Margin = new Thickness(0, 0, 0, compact ? 8 : 16) }
        );
        words.VerticalAlignment = VerticalAlignment.Center;
        words.Margin = new Thickness(16);
        foreach (var line in lines)
        {
            line.Classes.Add("clubOn");
            (line.HorizontalAlignment, line.TextAlignment) = (HorizontalAlignment.Center, TextAlignment.Center);
            words.Children.Add(line);
        }
        Classes.Add("panel");
        ClipToBounds = true;
        Child = new Panel { Children = { PitchLines.OfClub(), words } };
    }
}
