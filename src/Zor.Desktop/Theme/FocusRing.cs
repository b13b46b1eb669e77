using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Marks the keyboard's place: two wide, two away. Templates show it; the pointer never does.</summary>
public class FocusRing : Border
{
    static FocusRing()
    {
        BorderThicknessProperty.OverrideDefaultValue<FocusRing>(new Thickness(2));
        BorderBrushProperty.OverrideDefaultValue<FocusRing>(Paint.Bib);
        CornerRadiusProperty.OverrideDefaultValue<FocusRing>(new CornerRadius(7));
        MarginProperty.OverrideDefaultValue<FocusRing>(new Thickness(-4));
        IsVisibleProperty.OverrideDefaultValue<FocusRing>(false);
        IsHitTestVisibleProperty.OverrideDefaultValue<FocusRing>(false);
    }
}
