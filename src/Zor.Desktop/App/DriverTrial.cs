using System.Diagnostics;
using Avalonia.Controls;
using Avalonia.Rendering.Composition;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>
/// Watches over a step in which a faulty driver of the graphics card can hang or end the game. A file in the data folder remembers such
/// failures, and after the second one the game no longer uses the card for that step.
/// </summary>
public sealed class DriverTrial
{
    private const int MostFailures = 2;

    /// <summary>How long a failure counts. After that the game tries again, since the driver may have been mended.</summary>
    private static readonly TimeSpan memory = TimeSpan.FromDays(30);

    /// <summary>A player who starts the game again within this time has not yet read why it looks different.</summary>
    private static readonly TimeSpan news = TimeSpan.FromMinutes(10);

    /// <summary>After this time without an answer the window counts as hung. A slow machine needs a second for its first picture.</summary>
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

    /// <summary>
    /// The trials of the window's first picture and of the first scene in 3D. Both are null where no player has started the game.
    /// </summary>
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
        // On a worker, since a virus scanner can hold up the deletion.
        clearing = Core.Background.Run(() => GameFiles.Drop(path));
    }

    /// <summary>Ends the trial as passed when the game closes normally, with or without a picture.</summary>
    public void End()
    {
        Pass();
        clearing.Wait();
    }

    /// <summary>
    /// Ends the trial as passed when the window shows its first picture. If the window hangs before that, starts the game anew without the
    /// card.
    /// </summary>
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
        // A window that hangs in a driver does not react when it is asked to close.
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
