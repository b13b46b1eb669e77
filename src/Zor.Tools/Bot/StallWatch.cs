using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime;
using Avalonia.Rendering.Composition;
using Avalonia.Threading;
using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Asks the window's thread again and again whether it still answers, and notes when a player would have felt that it did not.</summary>
public sealed class StallWatch : IDisposable
{
    /// <summary>Whoever has waited so long for a core in one stand-still is on a busy machine.</summary>
    private const double Crowded = 20;

    /// <summary>And a machine on which somebody has waited for a core during so great a part of it.</summary>
    private const double BusyPart = .25;

    /// <summary>So many stand-stills are told at the end, of those that took so many milliseconds.</summary>
    private const int Told = 10,
        Noted = 30;

    /// <summary>How long anybody has waited for a core, as Linux counts it.</summary>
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

    /// <param name="most">Milliseconds that a player would not feel.</param>
    /// <remarks>Begins on the window's thread.</remarks>
    public StallWatch(BotReport report, double most)
    {
        (this.report, this.most) = (report, most);
        // Only Linux tells what a thread has waited for.
        string self = "/proc/thread-self/schedstat";
        queue = File.Exists(self) ? new FileInfo("/proc/thread-self").ResolveLinkTarget(false)?.FullName + "/schedstat" : null;
        thread = new Thread(Watch) { IsBackground = true, Name = "Stalls" };
        thread.Start();
    }

    /// <summary>The longest of them, with what the player had just done, each thing once.</summary>
    public IEnumerable<string> Longest =>
        longest
            .OrderByDescending(stall => stall.Milliseconds)
            .DistinctBy(stall => stall.During)
            .Take(Told)
            .Select(stall => $"{stall.Milliseconds, 5:0} ms ({stall.Causes}) after: {stall.During}");

    /// <summary>Milliseconds of the bot's own work on the window's thread, which no player has.</summary>
    public void Excuse(double milliseconds) => own += milliseconds;

    /// <summary>Does something of the bot's own that stops all threads, perhaps again and again; nothing counts meanwhile.</summary>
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

    /// <summary>Something on the screen says what the player waits for.</summary>
    public static bool IsSignShown =>
        UI.Current is { IsBusy: true } || Stage.Current is { } stage && (stage.Busy.Children.Count > 0 || stage.Page.Shown is LoadingPage);

    /// <summary>A sign that has gone stands on the screen until the next frame is drawn.</summary>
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
    /// How long it would have taken on a machine that has time: there the window's thread would not have waited for others.
    /// On a full one it also waits for threads that wait for a core themselves, as whoever draws or clears memory.
    /// </summary>
    private static double Felt(
        double elapsed,
        (double Working, double Waiting) before,
        (double Working, double Waiting) after,
        bool isMachineFull
    ) => after.Waiting - before.Waiting > Crowded || after.Working > 0 && isMachineFull ? after.Working - before.Working : elapsed;

    /// <summary>Milliseconds in which somebody on this machine has waited for a core so far; 0 where nobody counts them.</summary>
    private static double Waited() =>
        File.Exists(Pressure)
        && File.ReadLines(Pressure).FirstOrDefault()?.Split("total=") is [_, var total]
        && long.TryParse(total, out long waited)
            ? waited / 1e3
            : 0;

    /// <summary>Milliseconds that the window's thread has worked so far, and waited for a core.</summary>
    private (double Working, double Waiting) Spent() =>
        queue != null
        && File.ReadAllText(queue).Split(' ') is [var worked, var waited, ..]
        && long.TryParse(worked, out long working)
        && long.TryParse(waited, out long waiting)
            ? (working / 1e6, waiting / 1e6)
            : default;
}
