using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Zor.Tools;

/// <summary>Times small pieces of work: warmed up, repeated, and the best round taken, since noise only ever adds.</summary>
public static class Measure
{
    private const int Rounds = 7;

    /// <summary>Nanoseconds for one call of the work; the loop around it costs about one of them.</summary>
    public static double Nanoseconds(int calls, Action<int> work)
    {
        double best = double.MaxValue;
        for (int round = 0; round < Rounds; round++)
        {
            long start = Stopwatch.GetTimestamp();
            work(calls);
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalNanoseconds / calls);
        }
        return best;
    }

    /// <summary>Milliseconds for the work as a whole, done once.</summary>
    public static double Milliseconds(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Seconds that a command of the tools takes in a process of its own, with the settings that they have for much work side by side.</summary>
    public static double Tool(params string[] arguments) => Milliseconds(() => Run(arguments)) / 1000;

    /// <summary>A number that such a command prints, in the place of the pattern's first group.</summary>
    public static double Printed(string pattern, params string[] arguments) =>
        double.Parse(Regex.Match(Run(arguments), pattern).Groups[1].Value, CultureInfo.InvariantCulture);

    private static string Run(string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Zor.Tools.dll"), .. arguments])
        {
            RedirectStandardOutput = true,
        };
        using var tool = Process.Start(start)!;
        string printed = tool.StandardOutput.ReadToEnd();
        tool.WaitForExit();
        return printed;
    }

    /// <summary>Bytes that one call takes from the heap.</summary>
    public static double Bytes(int calls, Action<int> work) =>
        Enumerable
            .Range(0, Rounds)
            .Min(_ =>
            {
                long before = GC.GetAllocatedBytesForCurrentThread();
                work(calls);
                return GC.GetAllocatedBytesForCurrentThread() - before;
            }) / (double)calls;
}
