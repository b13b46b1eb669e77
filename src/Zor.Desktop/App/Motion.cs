using Avalonia;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>How long things take to come and go. With less motion nothing travels, and a short fade is all.</summary>
public static class Motion
{
    private const double Brief = .1;

    /// <summary>The player's choice.</summary>
    public static bool Less { get; set; }

    public static double Menu => Less ? Brief : .14;

    public static double Page => Less ? Brief : .2;

    public static double DialogIn => Less ? Brief : .24;

    public static double DialogOut => Less ? Brief : .16;

    /// <summary>For bars and numbers that grow from their old value.</summary>
    public static double Count => Less ? 0 : .6;

    /// <summary>
    /// What fades in this place does so as a whole, or the words of a button that is off would be lost in its ground. It becomes a picture
    /// for that, with every frame. So the place is a page or a dialog, and never holds whole pages that come and go.
    /// </summary>
    public static void FadeWhole(Visual place) => RenderOptions.SetRequiresFullOpacityHandling(place, true);

    /// <summary>A distance to travel while fading in.</summary>
    public static double Travel(double units) => Less ? 0 : units;
}
