using Avalonia;
using Avalonia.Skia;
using Avalonia.Skia.Helpers;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Takes pictures of what the window shows.</summary>
public static class Photo
{
    private static readonly Vector Usual = new(96, 96);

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
        DrawingContextHelper.RenderAsync(canvas, subject, all, Usual).GetAwaiter().GetResult();
        return recorder.EndRecording();
    }
}
