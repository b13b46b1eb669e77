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

    /// <summary>
    /// Records the steps that draw a control as it is now. Unlike an image they need no memory for pixels, which would take longer to get
    /// than to fill.
    /// </summary>
    public static SKPicture Record(Visual subject)
    {
        using var recorder = new SKPictureRecorder();
        var all = new Rect(subject.Bounds.Size);
        // With this index of its parts, the recording is only as large as what can be seen of it.
        var canvas = recorder.BeginRecording(all.ToSKRect(), useRTree: true);
        InParts(subject, () => DrawingContextHelper.RenderAsync(canvas, subject, all, Usual).GetAwaiter().GetResult());
        return recorder.EndRecording();
    }

    /// <summary>
    /// Draws with the fading of whole places switched off. In a picture, unlike in the window, it would cost a layer for every control, and
    /// a page would take seconds. The words of disabled buttons are a little fainter in the picture for that.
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
