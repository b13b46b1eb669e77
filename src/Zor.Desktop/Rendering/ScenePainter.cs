using Avalonia;
using Avalonia.Threading;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Paints scenes for the place of the window that shows them, part by part when they are new.</summary>
sealed class ScenePainter
{
    private Renderer? renderer;
    private Task making = Task.CompletedTask;
    private bool isRevealed,
        isResting;

    private (Scene Scene, int Size, Action<SKBitmap> Taken)? photograph;

    /// <summary>The scene to show. It appears once all the pictures in it have been made.</summary>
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
                FrameWanted?.Invoke();
            else
                Core.Background.Run(() => MakeOthers(value.Models, value.Quality == QualityLevel.LOW));
        }
    }

    /// <summary>Whether there is a renderer that can draw.</summary>
    public bool CanPaint => renderer != null;

    /// <summary>Raised to have <see cref="Paint"/> called with the next frame.</summary>
    public event Action? FrameWanted;

    /// <summary>Raised when there is a renderer, also after the last one was lost.</summary>
    public event Action<Renderer>? Started;

    /// <summary>Raised with the reason when the card cannot draw the scene.</summary>
    public event Action<Exception>? Failed;

    /// <summary>Raised when the card has forgotten everything, as after a fault of its driver. Another start may follow.</summary>
    public event Action? Lost;

    /// <summary>Raised after each picture with its size.</summary>
    public event Action<PixelSize>? Drawn;

    /// <summary>Raised after the first picture of each scene.</summary>
    public event Action? Revealed;

    /// <summary>Draws the scene anew with the next frame.</summary>
    public void Redraw()
    {
        if (!isResting)
            FrameWanted?.Invoke();
    }

    /// <summary>Takes a square picture of a scene with the next frame.</summary>
    public void Photograph(Scene scene, int size, Action<SKBitmap> taken)
    {
        photograph = (scene, size, taken);
        FrameWanted?.Invoke();
    }

    /// <summary>Compiles and loads everything that the scene shows first, on the worker that holds the context.</summary>
    public void Rehearse(Renderer beginner, uint target, PixelSize size)
    {
        making.Wait();
        if (Scene is not { } scene)
            return;
        while (!beginner.Load(scene, size.Width, size.Height)) { }
        beginner.Draw(scene, target, size.Width, size.Height);
    }

    /// <summary>Takes over a renderer, with which scenes can be drawn from now on.</summary>
    public void Begin(Renderer made)
    {
        renderer = made;
        Started?.Invoke(made);
    }

    /// <summary>Goes without a renderer after an error.</summary>
    public void GiveUp(Exception fault)
    {
        renderer = null;
        Failed?.Invoke(fault);
    }

    /// <param name="target">The framebuffer that gets the picture.</param>
    /// <returns>Whether there is a picture to show.</returns>
    public bool Paint(uint target, PixelSize size)
    {
        if (renderer == null)
            return false;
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
                return false;
            }
            if (!making.IsCompleted)
            {
                renderer.Clear(target);
                return true;
            }
            if (!isRevealed && !renderer.Load(Scene, size.Width, size.Height))
            {
                renderer.Clear(target);
                Rest();
                return true;
            }
            renderer.Draw(Scene, target, size.Width, size.Height);
            Scene.Recorder?.OnRenderImage(Scene.Time, size, () => renderer.Read(target, size.Width, size.Height));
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
        return renderer != null;
    }

    /// <summary>Frees everything that was loaded into the context.</summary>
    public void End()
    {
        renderer?.Delete();
        renderer = null;
    }

    /// <summary>Called when the context is gone, and everything that was loaded into it.</summary>
    public void Lose()
    {
        renderer = null;
        Lost?.Invoke();
    }

    /// <summary>
    /// Asks for the next part of a scene after the window has dealt with clicks and keys. Without this pause, frames would come before
    /// them.
    /// </summary>
    private void Rest()
    {
        isResting = true;
        Dispatcher.UIThread.Post(
            () =>
            {
                isResting = false;
                FrameWanted?.Invoke();
            },
            DispatcherPriority.Input
        );
    }

    private async Task Make(IReadOnlyList<Surface> surfaces)
    {
        await Core.Background.Run(() => Surface.Prepare(surfaces));
        FrameWanted?.Invoke();
    }

    // Makes shapes and pictures ahead of time, so that no cut has to wait for them: to men from near or afar, or to men who are hidden now.
    // At the lowest level the coarse shapes are made, otherwise the fine ones.
    private static void MakeOthers(IReadOnlyList<SceneModel> models, bool isSmall)
    {
        foreach (var model in models)
            _ = (isSmall ? model.Far : model.Near)?.Value;
        var seen = models.Where(model => model.IsShown).Select(model => model.Surface).ToHashSet();
        foreach (var surface in models.Select(model => model.Surface).Distinct().Where(surface => !seen.Contains(surface)))
            Surface.Prepare([surface]);
    }
}
