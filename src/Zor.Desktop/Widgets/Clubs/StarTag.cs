using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Stars with the name of what they rate. Gold can't be seen well on many colours, so they lie on a dark plate.</summary>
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
