using System.Diagnostics;
using Avalonia.Controls;
using Avalonia.Rendering.Composition;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>
/// Work from which a faulty driver of the graphics card may never come back: it hangs, or ends the game. A file in the data folder outlives
/// that, and after the second time the game does without.
/// </summary>
public sealed class DriverTrial
{
    private const int MostFailures = 2;

    /// <summary>Drivers are mended, too.</summary>
    private static readonly TimeSpan memory = TimeSpan.FromDays(30);

    /// <summary>Whoever starts the game again by then has not read yet why it looks different.</summary>
    private static readonly TimeSpan news = TimeSpan.FromMinutes(10);

    /// <summary>A slow machine needs a second for its first picture.</summary>
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(10);

    private readonly string path;
    private volatile bool isUnderWay;
    private Task clearing = Task.CompletedTask;

    public DriverTrial(string path)
    {
        this.path = path;
        var file = new FileInfo(path);
        var age = AppState.Clock.GetUtcNow() - file.LastWriteTimeUtc;
        HasFailed = file is { Exists: true, Length: >= MostFailures } && age < memory;
        HasJustFailed = HasFailed && age < news;
    }

    /// <summary>The window's first picture, and the first of a scene in 3D. They are missing where no player has started the game.</summary>
    public static DriverTrial? Window { get; private set; }

    /// <inheritdoc cref="Window"/>
    public static DriverTrial? Scene { get; private set; }

    public static bool AnyHasFailed => Window is { HasFailed: true } || Scene is { HasFailed: true };

    public static bool AnyHasJustFailed => Window is { HasJustFailed: true } || Scene is { HasJustFailed: true };

    public bool HasFailed { get; }

    public bool HasJustFailed { get; }

    public static void Prepare() => (Window, Scene) = (new(DataFolder.PathOf("window.trial")), new(DataFolder.PathOf("scene.trial")));

    public void Begin()
    {
        isUnderWay = true;
        Note(1);
    }

    public void Pass()
    {
        if (!isUnderWay)
            return;
        isUnderWay = false;
        // The window would have to wait for virus scanners.
        clearing = Core.Background.Run(() => GameFiles.Drop(path));
    }

    /// <summary>Passes when the game ends as it should, whether there was a picture or not.</summary>
    public void End()
    {
        Pass();
        clearing.Wait();
    }

    /// <summary>Passes with the first picture of the window. If the window hangs before, the game starts anew without the card.</summary>
    public void Watch(Window window)
    {
        if (!isUnderWay)
            return;
        window.RequestAnimationFrame(_ =>
            ElementComposition.GetElementVisual(window)?.Compositor.RequestCompositionBatchCommitAsync().Rendered.ContinueWith(_ => Pass())
        );
        _ = Core.Background.Run(async () =>
        {
            while (isUnderWay)
            {
                var answer = new TaskCompletionSource();
                Dispatcher.UIThread.Post(answer.SetResult, DispatcherPriority.Send);
                if (await Task.WhenAny(answer.Task, Task.Delay(patience)) != answer.Task && isUnderWay && !Debugger.IsAttached)
                    StartAnew();
                await Task.Delay(TimeSpan.FromSeconds(1));
            }
        });
    }

    private void StartAnew()
    {
        Debug.LogWarning("The driver of the graphics card does not draw the window. The game starts anew without it.");
        Note(MostFailures);
        string[] command = Environment.GetCommandLineArgs();
        string program = Environment.ProcessPath!;
        // A game that was not published may run as "dotnet Zor.Desktop.dll".
        bool isNamed = Path.GetFileNameWithoutExtension(program) == "dotnet";
        Process.Start(program, isNamed ? command : command[1..]);
        // Whoever hangs in a driver cannot be asked to end.
        Process.GetCurrentProcess().Kill();
    }

    private void Note(int failures)
    {
        try
        {
            File.AppendAllText(path, new string('x', failures));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"{path} cannot be written: {fault.Message}");
        }
    }
}
