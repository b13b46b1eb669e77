using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime;
using Avalonia.Rendering.Composition;
using Avalonia.Threading;
using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>
/// Checks all the time whether the window's thread still responds, and notes when it froze for so long that a player would notice.
/// </summary>
public sealed class StallWatch : IDisposable
{
    /// <summary>If the thread has waited longer than this for a core, in milliseconds, the machine counts as busy.</summary>
    private const double Crowded = 20;

    /// <summary>It also counts as busy if any program had to wait for a core during more than this share of the time.</summary>
    private const double BusyPart = .25;

    /// <summary>How many of the longest freezes are reported at the end, and from how many milliseconds on they count.</summary>
    private const int Told = 10,
        Noted = 30;

    /// <summary>The file in which Linux counts how long programs have waited for a core.</summary>
    private const string Pressure = "/proc/pressure/cpu";

    private static readonly TimeSpan Often = TimeSpan.FromMilliseconds(20),
        Patience = TimeSpan.FromMinutes(2);

    private readonly BotReport report;
    private readonly double most;
    private readonly Thread thread;
    private readonly ManualResetEventSlim answered = new();
    private readonly string? queue;
    private readonly ConcurrentQueue<(double Milliseconds, string During, string Causes)> longest = [];
    private volatile bool ended,
        isAside;
    private volatile int asides;
    private Task? withoutSign;
    private double own,
        compiled;

    /// <param name="most">The longest freeze, in milliseconds, that is no finding.</param>
    /// <remarks>Must be called on the window's thread.</remarks>
    public StallWatch(BotReport report, double most)
    {
        (this.report, this.most) = (report, most);
        // Only Linux can say how long a thread has waited for a core.
        string self = "/proc/thread-self/schedstat";
        queue = File.Exists(self) ? new FileInfo("/proc/thread-self").ResolveLinkTarget(false)?.FullName + "/schedstat" : null;
        thread = new Thread(Watch) { IsBackground = true, Name = "Stalls" };
        thread.Start();
    }

    /// <summary>The longest freezes, with the player's last step before each. Each step is listed once.</summary>
    public IEnumerable<string> Longest =>
        longest
            .OrderByDescending(stall => stall.Milliseconds)
            .DistinctBy(stall => stall.During)
            .Take(Told)
            .Select(stall => $"{stall.Milliseconds, 5:0} ms ({stall.Causes}) after: {stall.During}");

    /// <summary>Subtracts time that the bot itself has used on the window's thread.</summary>
    public void Excuse(double milliseconds) => own += milliseconds;

    /// <summary>Runs something for the bot that stops all threads. Freezes do not count meanwhile.</summary>
    public T Aside<T>(Func<T> work)
    {
        isAside = true;
        var result = work();
        asides++;
        isAside = false;
        return result;
    }

    public void Dispose()
    {
        ended = true;
        thread.Join();
    }

    /// <summary>Whether the window shows that it is busy, so that the player knows why he has to wait.</summary>
    public static bool IsSignShown =>
        UI.Current is { IsBusy: true } || Stage.Current is { } stage && (stage.Busy.Children.Count > 0 || stage.Page.Shown is LoadingPage);

    /// <summary>Whether such a sign is visible. After it has been removed, it can still be seen until the next frame is drawn.</summary>
    private bool IsSignSeen()
    {
        if (IsSignShown)
            withoutSign = null;
        else if (Stage.Current is { } stage)
            withoutSign ??= ElementComposition.GetElementVisual(stage)?.Compositor.RequestCompositionBatchCommitAsync().Rendered;
        return withoutSign is not { IsCompleted: true };
    }

    private void Watch()
    {
        bool hadSign = true;
        while (!ended)
        {
            Thread.Sleep(Often);
            string during = report.LastStep;
            int asidesBefore = asides;
            double ownBefore = own,
                compiledBefore = compiled;
            var before = Spent();
            double waitedBefore = Waited();
            var collecting = GC.GetTotalPauseDuration();
            var clock = Stopwatch.StartNew();
            bool hasSign = false;
            answered.Reset();
            Dispatcher.UIThread.Post(
                () =>
                {
                    hasSign = IsSignSeen();
                    compiled = JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds;
                    answered.Set();
                },
                DispatcherPriority.Input
            );
            while (!answered.Wait(100) && !ended)
                if (clock.Elapsed > Patience)
                {
                    report.Find($"the window does not answer any more after: {during}");
                    Environment.Exit(ExitCodes.Findings);
                }
            var after = Spent();
            double elapsed = clock.Elapsed.TotalMilliseconds,
                paused = (GC.GetTotalPauseDuration() - collecting).TotalMilliseconds,
                stall = Felt(elapsed, before, after, Waited() - waitedBefore > BusyPart * elapsed) - (own - ownBefore);
            if (!hadSign && !ended && !isAside && asides == asidesBefore)
            {
                string causes = $"{compiled - compiledBefore:0} of them to compile code, {paused:0} to clear memory";
                if (stall > Noted)
                    longest.Enqueue((stall, during, causes));
                if (stall > most)
                    report.Find($"the window stood still after: {during}", $"for {stall:0} ms, {causes}");
            }
            hadSign = hasSign;
        }
    }

    /// <summary>
    /// How long the freeze would have lasted on a machine that is not busy. On a busy one only the time counts in which the thread has
    /// worked, not the time in which it waited for a core or for other threads.
    /// </summary>
    private static double Felt(
        double elapsed,
        (double Working, double Waiting) before,
        (double Working, double Waiting) after,
        bool isMachineFull
    ) => after.Waiting - before.Waiting > Crowded || after.Working > 0 && isMachineFull ? after.Working - before.Working : elapsed;

    /// <summary>
    /// For how many milliseconds programs on this machine have waited for a core so far; 0 if the system does not count it.
    /// </summary>
    private static double Waited() =>
        File.Exists(Pressure)
        && File.ReadLines(Pressure).FirstOrDefault()?.Split("total=") is [_, var total]
        && long.TryParse(total, out long waited)
            ? waited / 1e3
            : 0;

    /// <summary>For how many milliseconds the window's thread has worked so far, and waited for a core.</summary>
    private (double Working, double Waiting) Spent() =>
        queue != null
        && File.ReadAllText(queue).Split(' ') is [var worked, var waited, ..]
        && long.TryParse(worked, out long working)
        && long.TryParse(waited, out long waiting)
            ? (working / 1e6, waiting / 1e6)
            : default;
}
