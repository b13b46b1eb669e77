using System.Diagnostics;
using Avalonia.Threading;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Asks the window's thread again and again whether it still answers, and notes when a player would have felt that it did not.</summary>
public sealed class StallWatch : IDisposable
{
    private const double Felt = 200;

    private static readonly TimeSpan Often = TimeSpan.FromMilliseconds(20);

    private readonly BotReport report;
    private readonly Thread thread;
    private readonly ManualResetEventSlim answered = new();
    private readonly string? queue;
    private volatile bool ended;
    private double own;

    /// <remarks>Begins on the window's thread.</remarks>
    public StallWatch(BotReport report)
    {
        this.report = report;
        // What the thread has waited for a free core is no fault of the game. Only Linux tells.
        string self = "/proc/thread-self/schedstat";
        queue = File.Exists(self) ? new FileInfo("/proc/thread-self").ResolveLinkTarget(false)?.FullName + "/schedstat" : null;
        thread = new Thread(Watch) { IsBackground = true, Name = "Stalls" };
        thread.Start();
    }

    /// <summary>The longest, in milliseconds.</summary>
    public double Longest { get; private set; }

    /// <summary>Milliseconds of the bot's own work on the window's thread, which no player has.</summary>
    public void Excuse(double milliseconds) => own += milliseconds;

    public void Dispose()
    {
        ended = true;
        thread.Join();
    }

    /// <summary>Something on the screen says what the player waits for.</summary>
    public static bool IsSignShown =>
        UI.Current is { IsBusy: true } || Stage.Current is { } stage && (stage.Busy.Children.Count > 0 || stage.Page.Shown is LoadingPage);

    private void Watch()
    {
        bool hadSign = true;
        while (!ended)
        {
            Thread.Sleep(Often);
            string during = report.LastStep;
            double ownBefore = own,
                queuedBefore = Queued();
            var clock = Stopwatch.StartNew();
            bool hasSign = false;
            answered.Reset();
            Dispatcher.UIThread.Post(
                () =>
                {
                    hasSign = IsSignShown;
                    answered.Set();
                },
                DispatcherPriority.Input
            );
            while (!answered.Wait(100) && !ended) { }
            double stall = clock.Elapsed.TotalMilliseconds - (own - ownBefore) - (Queued() - queuedBefore);
            if (stall > Felt && !hadSign && !ended)
            {
                Longest = Math.Max(Longest, stall);
                report.Find($"the window stood still after: {during}", $"for {stall:0} ms");
            }
            hadSign = hasSign;
        }
    }

    /// <summary>Milliseconds that the window's thread has waited for a core so far.</summary>
    private double Queued() =>
        queue != null && File.ReadAllText(queue).Split(' ') is [_, var waited, ..] && long.TryParse(waited, out long nanoseconds)
            ? nanoseconds / 1e6
            : 0;
}
