using System.Globalization;
using Zor.Core;

namespace Zor.Tools;

/// <summary>Reads the game's memory every second, writes a summary of each scene into a table, and what a career keeps from month to month into the bot's report.</summary>
public sealed class ZorProfiler : IDisposable
{
    private const ulong Megabyte = 1_048_576;

    /// <summary>So many months in a row, each with more than the one before, and by so much in all, are no coincidence.</summary>
    private const int MonthsOfGrowth = 6;
    private const ulong LeastGrowth = 120;

    /// <summary>By then the window has let go of the last match, and cleared up behind it.</summary>
    private static readonly TimeSpan rest = TimeSpan.FromSeconds(25);

    private readonly BotReport report;
    private readonly StallWatch stalls;
    private readonly string file;
    private readonly ulong highMemory = (ulong)GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / Megabyte / 2;
    private readonly MemoryTracker reserved = new("Total Reserved"),
        system = new("Total System Used");
    private readonly List<ulong> months = [];
    private readonly Timer timer;
    private readonly Lock gate = new();
    private string scene = "";

    public ZorProfiler(BotReport report, StallWatch stalls, string folder)
    {
        (this.report, this.stalls) = (report, stalls);
        Directory.CreateDirectory(folder);
        string start = AppState.Clock.GetLocalNow().ToString("yyyy-MM-dd-HHmm", CultureInfo.InvariantCulture);
        File.WriteAllText(file = Path.Combine(folder, $"Profiling-Report-{start}.tsv"), "");
        timer = new Timer(_ => TakeReadings(), null, TimeSpan.Zero, TimeSpan.FromSeconds(1));
    }

    /// <summary>The window has changed between match and career; the same scene again changes nothing.</summary>
    public void Enter(string name)
    {
        if (name == scene)
            return;
        Leave();
        scene = name;
        lock (gate)
        {
            reserved.Reset();
            system.Reset();
        }
        TakeReadings();
    }

    /// <summary>What the career needs when everything that is done with has been cleared away.</summary>
    public void EndMonth(DateTime month)
    {
        ulong live = stalls.Aside(() => (ulong)GC.GetTotalMemory(forceFullCollection: true)) / Megabyte;
        months.Add(live);
        report.Tell(
            string.Create(
                CultureInfo.InvariantCulture,
                $"{month:yyyy-MM}: {live} MB in use, {Environment.WorkingSet / (long)Megabyte} MB taken"
            )
        );
        var last = months.TakeLast(MonthsOfGrowth).ToList();
        if (
            last.Count == MonthsOfGrowth
            && last.Zip(last.Skip(1)).All(pair => pair.Second > pair.First)
            && last[^1] - last[0] >= LeastGrowth
        )
            report.Find("the memory grows from month to month", string.Join(", ", last));
    }

    /// <summary>What the game holds while its player does something else.</summary>
    /// <param name="most">Megabytes that it may.</param>
    public void Rest(int most)
    {
        Thread.Sleep(rest);
        string[] own = File.ReadLines("/proc/self/smaps_rollup")
            .First(line => line.StartsWith("Anonymous:"))
            .Split(' ', StringSplitOptions.RemoveEmptyEntries);
        int taken = int.Parse(own[1], CultureInfo.InvariantCulture) / 1024;
        report.Tell($"{taken} MB of its own at rest");
        if (taken > most)
            report.Find("the game holds too much memory at rest", $"{taken} MB");
    }

    public void Dispose()
    {
        timer.Dispose();
        Leave();
    }

    private void TakeReadings()
    {
        var now = new MemoryReadings((ulong)GC.GetGCMemoryInfo().TotalCommittedBytes / Megabyte, (ulong)Environment.WorkingSet / Megabyte);
        lock (gate)
        {
            reserved.Add(now.TotalReserved, now);
            system.Add(now.TotalSystem, now);
        }
        if (Math.Max(now.TotalReserved, now.TotalSystem) > highMemory)
            report.Find("the game takes more than half of the machine's memory", $"{now.TotalSystem} MB");
    }

    private void Leave()
    {
        if (scene == "")
            return;
        TakeReadings();
        Zor.Core.Debug.Log($"###Scene Unloaded ({scene})");
        lock (gate)
        {
            var (low, lowSystem) = (reserved.MinReadings, system.MinReadings);
            var (high, highSystem) = (reserved.MaxReadings, system.MaxReadings);
            string[] lines =
            [
                scene,
                "Min:",
                .. Which(low, lowSystem, (one, other) => one.TotalReserved < other.TotalReserved && one.TotalSystem < other.TotalSystem),
                "Max:",
                .. Which(high, highSystem, (one, other) => one.TotalReserved > other.TotalReserved && one.TotalSystem < other.TotalSystem),
                "Avg:",
                $"{reserved.Name}: {reserved.Average}MB",
                $"{system.Name}: {system.Average}MB",
            ];
            File.AppendAllText(file, $"\"{string.Join(Environment.NewLine, lines)}\"\t");
        }
    }

    /// <summary>One reading where it says all, else both.</summary>
    private static IEnumerable<string> Which(
        MemoryReadings one,
        MemoryReadings other,
        Func<MemoryReadings, MemoryReadings, bool> saysAll
    ) =>
        (
            one == other || saysAll(one, other) ? [one]
            : saysAll(other, one) ? [other]
            : new[] { one, other }
        ).SelectMany(readings => new[] { $"totalReserved: {readings.TotalReserved}MB", $"totalSystem: {readings.TotalSystem}MB" });
}
