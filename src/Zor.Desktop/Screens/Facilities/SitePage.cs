using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A page over the map of the club's site, which fills all the room that the bars leave. From one to the next only the eye travels.</summary>
public abstract class SitePage : GamePage
{
    private (SiteSection Focus, double Covered) seen;
    private (SiteSection Focus, double Covered)? from;

    /// <summary>Told before the page is shown in place of another of its kind.</summary>
    public void ComeFrom(SitePage last) => from = last.seen;

    /// <param name="covered">How much of the width panels cover at the right.</param>
    protected Panel OverSite(SiteSection focus, double covered, bool compact, Control content)
    {
        var map = new SiteMap(focus, from, covered);
        (seen, from) = ((focus, covered), null);
        return new Panel { Margin = new Thickness(-FrameSizes.Of(compact).Margin), Children = { map, content } };
    }
}
