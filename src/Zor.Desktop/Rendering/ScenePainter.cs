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
                FrameWanted?.Invoke();
            else
                Core.Background.Run(() => MakeOthers(value.Models, value.Quality == QualityLevel.LOW));
        }
    }

    /// <summary>Whether there is somebody who can draw.</summary>
    public bool CanPaint => renderer != null;

    /// <summary>Asks whoever owns the place to call <see cref="Paint"/> with the next frame.</summary>
    public event Action? FrameWanted;

    /// <summary>Raised when there is a context, also after a lost one.</summary>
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

    /// <summary>Has everything compiled and loaded that the scene shows first, on a worker that has the context.</summary>
    public void Rehearse(Renderer beginner, uint target, PixelSize size)
    {
        making.Wait();
        if (Scene is not { } scene)
            return;
        while (!beginner.Load(scene, size.Width, size.Height)) { }
        beginner.Draw(scene, target, size.Width, size.Height);
    }

    /// <summary>From now on there is somebody who can draw.</summary>
    public void Begin(Renderer made)
    {
        renderer = made;
        Started?.Invoke(made);
    }

    /// <summary>Nobody can.</summary>
    public void GiveUp(Exception fault)
    {
        renderer = null;
        Failed?.Invoke(fault);
    }

    /// <param name="target">The framebuffer that gets the picture.</param>
    /// <returns>Whether there is something to see.</returns>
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

    /// <summary>Gives everything back to the context.</summary>
    public void End()
    {
        renderer?.Delete();
        renderer = null;
    }

    /// <summary>The context is gone, and nothing of it can be given back any more.</summary>
    public void Lose()
    {
        renderer = null;
        Lost?.Invoke();
    }

    /// <summary>Frames come before clicks and keys. So the card is given the next part of a scene when the window has answered them.</summary>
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
}
