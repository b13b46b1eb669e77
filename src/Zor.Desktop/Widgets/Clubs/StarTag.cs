using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Stars and what they judge. Gold drowns on many colours, so they lie on the ground of panels.</summary>
public sealed class StarTag : Border
{
    public StarTag(TextKey title, Action<StarRow> fill)
    {
        var stars = new StarRow { Size = 18, VerticalAlignment = VerticalAlignment.Center };
        fill(stars);
        Background = Paint.OverScene;
        CornerRadius = new CornerRadius(4);
        Padding = new Thickness(12, 6);
        Child = Pose.Row(
            10,
            new TextBlock
            {
                Classes = { "small", "t2" },
                Text = Translation.GetText(title),
                VerticalAlignment = VerticalAlignment.Center,
            },
            stars
        );
    }
}
