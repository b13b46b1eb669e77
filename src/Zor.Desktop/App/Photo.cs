using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>Takes pictures of what the window shows.</summary>
public static class Photo
{
    /// <summary>
    /// Unlike the window, a picture gives each control below a place that fades as a whole a layer as large as itself, and a page would take
    /// seconds. So nothing does while it is taken: the words of a button that is off are a little fainter in it.
    /// </summary>
    public static void Take(this RenderTargetBitmap picture, Visual subject)
    {
        var places = subject
            .GetSelfAndVisualDescendants()
            .Where(part => RenderOptions.GetRequiresFullOpacityHandling(part) == true)
            .ToList();
        foreach (var place in places)
            RenderOptions.SetRequiresFullOpacityHandling(place, null);
        picture.Render(subject);
        places.ForEach(Motion.FadeWhole);
    }
}
