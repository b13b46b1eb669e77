using Avalonia;
using Avalonia.Controls;
using Avalonia.OpenGL;
using Avalonia.OpenGL.Controls;
using Avalonia.Threading;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The one place of the window that the graphics card paints. It must stay attached: leaving the window would destroy its context.</summary>
sealed class SceneView : OpenGlControlBase
{
    private Renderer? renderer;
    private Task making = Task.CompletedTask;
    private bool isRevealed,
        isResting;

    private (Scene Scene, int Size, Action<SKBitmap> Taken)? photograph;

    /// <summary>What is shown, once the pictures of everything in it have been made.</summary>
    public Scene? Scene
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            isRevealed = false;
            making = value?.ToPrepare is { Count: > 0 } surfaces ? Make(surfaces) : Task.CompletedTask;
            if (value == null)
                RequestNextFrameRendering();
            else
                Core.Background.Run(() => MakeOthers(value.Models, value.Quality == QualityLevel.LOW));
        }
    }

    /// <summary>Raised when there is a context, also after a lost one.</summary>
    public event Action<Renderer>? Started;

    /// <summary>Raised with the reason when the card cannot draw the scene.</summary>
    public event Action<Exception>? Failed;

    /// <summary>Raised after each picture with its size.</summary>
    public event Action<PixelSize>? Drawn;

    /// <summary>Raised after the first picture of each scene.</summary>
    public event Action? Revealed;

    /// <summary>Draws the scene anew with the next frame.</summary>
    public void Redraw()
    {
        if (!isResting)
            RequestNextFrameRendering();
    }

    /// <summary>Takes a square picture of a scene with the next frame.</summary>
    public void Photograph(Scene scene, int size, Action<SKBitmap> taken)
    {
        photograph = (scene, size, taken);
        RequestNextFrameRendering();
    }

    // The toolkit drops what is thrown here, so it is told on the spot.
    protected override void OnOpenGlInit(GlInterface gl)
    {
        try
        {
            renderer = new(GL.GetApi(gl.GetProcAddress), GlVersion.Type == GlProfileType.OpenGLES);
            Started?.Invoke(renderer);
        }
        catch (Exception fault)
        {
            GiveUp(fault);
        }
    }

    protected override void OnOpenGlRender(GlInterface gl, int fb)
    {
        if (renderer == null || !IsVisible)
            return;
        double scaling = TopLevel.GetTopLevel(this)?.RenderScaling ?? 1;
        var size = new PixelSize(Math.Max(1, (int)(Bounds.Width * scaling)), Math.Max(1, (int)(Bounds.Height * scaling)));
        try
        {
            if (photograph is { } wanted)
            {
                photograph = null;
                using var picture = renderer.Photograph(wanted.Scene, wanted.Size, wanted.Size);
                wanted.Taken(picture);
            }
            if (Scene == null)
            {
                renderer.ForgetScene();
                return;
            }
            if (!making.IsCompleted)
            {
                renderer.Clear((uint)fb);
                return;
            }
            if (!isRevealed && !renderer.Load(Scene, size.Width, size.Height))
            {
                renderer.Clear((uint)fb);
                Rest();
                return;
            }
            renderer.Draw(Scene, (uint)fb, size.Width, size.Height);
            if (!isRevealed)
            {
                isRevealed = true;
                Revealed?.Invoke();
            }
        }
        catch (Exception fault)
        {
            GiveUp(fault);
        }
        Drawn?.Invoke(size);
    }

    protected override void OnOpenGlDeinit(GlInterface gl)
    {
        renderer?.Delete();
        renderer = null;
    }

    // Nothing of the old context can be given back any more.
    protected override void OnOpenGlLost() => renderer = null;

    /// <summary>Frames come before clicks and keys. So the card is given the next part of a scene when the window has answered them.</summary>
    private void Rest()
    {
        isResting = true;
        Dispatcher.UIThread.Post(
            () =>
            {
                isResting = false;
                RequestNextFrameRendering();
            },
            DispatcherPriority.Input
        );
    }

    private async Task Make(IReadOnlyList<Surface> surfaces)
    {
        await Core.Background.Run(() => Surface.Prepare(surfaces));
        RequestNextFrameRendering();
    }

    // So that no cut to men from near or afar has to wait for their shapes, nor one to men who are hidden now for their pictures. Small
    // scenes hardly ever need the fine shapes.
    private static void MakeOthers(IReadOnlyList<SceneModel> models, bool isSmall)
    {
        foreach (var model in models)
            _ = (isSmall ? model.Far : model.Near)?.Value;
        var seen = models.Where(model => model.IsShown).Select(model => model.Surface).ToHashSet();
        foreach (var surface in models.Select(model => model.Surface).Distinct().Where(surface => !seen.Contains(surface)))
            Surface.Prepare([surface]);
    }

    private void GiveUp(Exception fault)
    {
        renderer = null;
        Failed?.Invoke(fault);
    }
}
