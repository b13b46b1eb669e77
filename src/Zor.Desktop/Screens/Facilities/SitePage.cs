using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A page over the map of the club's site, which fills all the room that the bars leave. From one to the next only the eye travels.</summary>
public abstract class SitePage : GamePage
{
    /// <param name="covered">How much of the width panels cover at the right.</param>
    protected static Panel OverSite(SiteSection focus, double covered, bool compact, Control content) =>
        new() { Margin = new Thickness(-FrameSizes.Of(compact).Margin), Children = { new SiteMap(focus, covered), content } };
}
