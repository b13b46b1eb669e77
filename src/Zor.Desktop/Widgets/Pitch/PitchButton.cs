using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A card with a part of a pitch in the background, which opens something when it is pressed.</summary>
public class PitchButton : Button
{
    public PitchButton(PitchLines pitch, params ReadOnlySpan<Control> parts)
    {
        var card = new Panel { Children = { pitch } };
        foreach (var part in parts)
            card.Children.Add(part);
        Classes.Add("bare");
        HorizontalAlignment = HorizontalAlignment.Stretch;
        VerticalAlignment = VerticalAlignment.Stretch;
        Content = new Border
        {
            CornerRadius = new CornerRadius(6),
            ClipToBounds = true,
            Child = card,
        };
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
