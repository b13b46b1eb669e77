using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Skia;
using Avalonia.Skia.Helpers;
using Avalonia.VisualTree;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Takes pictures of what the window shows.</summary>
public static class Photo
{
    private static readonly Vector Usual = new(96, 96);

    public static void Take(this RenderTargetBitmap picture, Visual subject) => InParts(subject, () => picture.Render(subject));

    /// <summary>The steps that draw it as it is now. They take no memory for pixels, which would take longer to get than to fill.</summary>
    public static SKPicture Record(Visual subject)
    {
        using var recorder = new SKPictureRecorder();
        var all = new Rect(subject.Bounds.Size);
        // With a tree of its parts it is only as large as what can be seen of it.
        var canvas = recorder.BeginRecording(all.ToSKRect(), useRTree: true);
        InParts(subject, () => DrawingContextHelper.RenderAsync(canvas, subject, all, Usual).GetAwaiter().GetResult());
        return recorder.EndRecording();
    }

    /// <summary>
    /// Unlike the window, a picture gives each control below a place that fades as a whole a layer as large as itself, and a page would take
    /// seconds. So nothing does while it is taken: the words of a button that is off are a little fainter in it.
    /// </summary>
    private static void InParts(Visual subject, Action draw)
    {
        var places = subject
            .GetSelfAndVisualDescendants()
            .Where(part => RenderOptions.GetRequiresFullOpacityHandling(part) == true)
            .ToList();
        foreach (var place in places)
            RenderOptions.SetRequiresFullOpacityHandling(place, null);
        draw();
        places.ForEach(Motion.FadeWhole);
    }
}
