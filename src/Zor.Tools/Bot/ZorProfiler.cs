using System.Globalization;
using Zor.Core;

namespace Zor.Tools;

/// <summary>
/// Measures the game's memory every second, and writes a summary for match and career into a table. Each month it reports how much the
/// career itself uses.
/// </summary>
public sealed class ZorProfiler : IDisposable
{
    private const ulong Megabyte = 1_048_576;

    /// <summary>If the memory grows in so many months in a row, and by so many megabytes in total, that is a finding.</summary>
    private const int MonthsOfGrowth = 6;
    private const ulong LeastGrowth = 120;

    /// <summary>How long to wait until the game has cleared the memory of the last match.</summary>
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

    /// <summary>Begins a summary, when the window changes between match and career.</summary>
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

    /// <summary>Reports how much memory is really in use, after everything unused has been cleared.</summary>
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

    /// <summary>Checks how much memory the game uses while nobody plays.</summary>
    /// <param name="most">The most megabytes that it may use.</param>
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

    /// <summary>The readings to print. One is enough if both are from the same moment.</summary>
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
