using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Logging;
using Avalonia.Media.Imaging;
using Avalonia.Rendering.Composition;
using Avalonia.Threading;
using Avalonia.VisualTree;
using SkiaSharp;
using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Shows pages in a window without a display, lets time pass on its own clock, and takes pictures.</summary>
public sealed class Photographer : IDisposable
{
    private const double Frame = 1 / 30.0;

    private readonly Findings findings;
    private readonly Func<string, bool> wrote;
    private readonly Legibility legibility;
    private readonly Dictionary<Size, (Window Window, Frames Frames)> windows = [];

    /// <summary>Writing the last picture to its file, which goes on while the next page is drawn.</summary>
    private Task saving = Task.CompletedTask;

    public Photographer(Findings findings, MadeUpLanguage? language = null)
    {
        this.findings = findings;
        wrote = Recognise(language);
        legibility = new(findings);
        Logs.Written += findings.Hear;
        // With this clock, offers that run out and daily gifts look the same in each run.
        AppState.Clock = new BotClock();
        Headless.Start();
        Zor.Desktop.Pictures.DrawAtOnce = true;
        ZorTheme.Current.StandStill();
        Logger.Sink = findings;
        Dispatcher.UIThread.UnhandledException += (_, e) =>
        {
            Debug.LogException(e.Exception);
            e.Handled = true;
        };
    }

    /// <summary>Tells whether a text comes from the language's texts. Names of countries and their tournaments count as names.</summary>
    private static Func<string, bool> Recognise(MadeUpLanguage? language)
    {
        var names = Translation.Keys.ToLookup(
            key => key.StartsWith("cn-", StringComparison.Ordinal) || key.StartsWith("nat-", StringComparison.Ordinal),
            key => Translation.GetText(TextKey.Unchecked(key))
        );
        return language == null ? names[false].ToHashSet().Contains : text => language.Wrote(text) && !names[true].Any(text.Contains);
    }

    /// <summary>Creates each layout once, to find those that fail.</summary>
    public void TryLayouts()
    {
        findings.Place = "layouts";
        foreach (string path in Layouts.All)
        {
            try
            {
                Layouts.Create(path);
            }
            catch (Exception fault)
            {
                findings.Add($"{path} cannot be made: {fault.Message}");
            }
        }
    }

    /// <summary>Takes the pictures of pages and their scenes at each size.</summary>
    /// <param name="taken">Called with the name and the size of each picture.</param>
    public void TakeAll(IEnumerable<IGalleryPage> pages, IReadOnlyList<Size> sizes, string folder, Action<string, Size>? taken = null)
    {
        Directory.CreateDirectory(folder);
        foreach (var page in pages)
        {
            foreach (var scene in page.Scenes.Prepend(null))
            {
                string name = scene == null ? page.Name : $"{page.Name} {scene.Name}";
                foreach (var size in sizes)
                {
                    Take(
                        page,
                        scene,
                        size,
                        Path.Combine(folder, $"{name.Replace(' ', '-').ToLowerInvariant()}-{size.Width:0}x{size.Height:0}.png")
                    );
                    taken?.Invoke(name, size);
                }
            }
        }
        saving.Wait();
    }

    /// <summary>Takes the picture of a page, or of one of its scenes.</summary>
    public void Take(IGalleryPage page, GalleryScene? scene, Size size, string file)
    {
        findings.Place = $"{page.Name}{(scene == null ? "" : ", " + scene.Name)} {size.Width:0}x{size.Height:0}";
        // All pages start at the same moment of the clock, so that animations look the same in each run.
        Routines.Current = new Routines();
        var (window, frames) = WindowOf(size);
        try
        {
            // The toolkit sometimes draws the whole page when nobody needs it. An invisible page costs no time.
            var stage = new Stage { Opacity = 0 };
            var view = new GalleryView();
            window.Content = stage;
            stage.Page.Show(view);
            view.Open(page);
            Settle(window);
            scene?.Open();
            for (double past = 0; past < (scene?.After ?? 1); past += scene?.IsWorking?.Invoke() == true ? 0 : Frame)
            {
                Settle(window);
                Routines.Current.Frame(Frame);
            }
            Settle(window);
            new Inspector(findings, wrote).Look(window);
            Save(window, frames, file);
            if (scene == null)
                TakeRest(view, window, frames, file);
        }
        catch (Exception fault)
        {
            Debug.LogException(fault);
        }
        finally
        {
            Clear(window, size);
        }
    }

    private void Clear(Window window, Size size)
    {
        try
        {
            window.Content = null;
            Dispatcher.UIThread.RunJobs();
        }
        catch (Exception fault)
        {
            Debug.LogException(fault);
            // The window may still contain a part of the page, so it is not used again.
            windows.Remove(size);
        }
    }

    /// <summary>The window of a size. It is kept open, since opening one takes as long as many a page.</summary>
    private (Window Window, Frames Frames) WindowOf(Size size)
    {
        if (!windows.TryGetValue(size, out var open))
        {
            var window = new Window { Width = size.Width, Height = size.Height };
            windows.Add(size, open = (window, new Frames(window)));
            window.Show();
        }
        return open;
    }

    /// <summary>Takes further pictures of a page that is longer than the window, and numbers them.</summary>
    private void TakeRest(GalleryView view, Window window, Frames frames, string file)
    {
        if (
            view.GetVisualDescendants().OfType<ScrollViewer>().FirstOrDefault() is not { } scroll
            || scroll.Bounds.Height < view.Bounds.Height - 1
        )
            return;
        for (int number = 2; scroll.Offset.Y + scroll.Viewport.Height < scroll.Extent.Height - 1; number++)
        {
            scroll.Offset = scroll.Offset.WithY(scroll.Offset.Y + scroll.Viewport.Height);
            Settle(window);
            Save(window, frames, Path.ChangeExtension(file, $"{number}.png"));
        }
    }

    private void Save(Window window, Frames frames, string file)
    {
        // The page is made visible for this one frame only. If it were drawn in several steps, fine lines could appear where the areas
        // meet.
        var content = (Control)window.Content!;
        content.Opacity = 1;
        Draw(window);
        if (frames.Take() is not { } picture)
        {
            findings.Add("the page drew nothing");
            return;
        }
        WriteableBitmap? bare = null;
        legibility.Look(
            window,
            picture,
            () =>
            {
                Draw(window);
                return bare = frames.Take();
            }
        );
        if (bare != null)
            frames.GiveBack(bare);
        content.Opacity = 0;
        saving.Wait();
        saving = Task.Run(() =>
        {
            Write(picture, file);
            frames.GiveBack(picture);
        });
    }

    /// <summary>Writes the picture to a file. The toolkit's own method takes five times as long.</summary>
    private static void Write(WriteableBitmap picture, string file)
    {
        using var locked = picture.Lock();
        var form = new SKImageInfo(locked.Size.Width, locked.Size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        using var pixels = new SKPixmap(form, locked.Address, locked.RowBytes);
        using var stream = File.Create(file);
        pixels.Encode(stream, new SKPngEncoderOptions(SKPngEncoderFilterFlags.None, 3));
    }

    public void Dispose() => Logs.Written -= findings.Hear;

    /// <summary>Draws frames until one shows the present state of the page.</summary>
    private static void Draw(Window window)
    {
        var drawn = ElementComposition.GetElementVisual(window)!.Compositor.RequestCommitAsync();
        while (!drawn.IsCompleted)
        {
            Dispatcher.UIThread.RunJobs();
            AvaloniaHeadlessPlatform.ForceRenderTimerTick();
        }
    }

    /// <summary>Updates the page without drawing it, since only the last frame is needed.</summary>
    private static void Settle(Window window)
    {
        Dispatcher.UIThread.RunJobs();
        window.UpdateLayout();
        Dispatcher.UIThread.RunJobs();
    }
}
