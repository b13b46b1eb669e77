using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Zor.Tools;

/// <summary>
/// Measures the time of small pieces of work. They are repeated and the best round counts, since other programs can only make a round
/// slower.
/// </summary>
public static class Measure
{
    private const int Rounds = 7;

    /// <summary>The nanoseconds for one call of the work. About one of them is for the loop around it.</summary>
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

    /// <summary>The seconds that a command of the tools takes in its own process, with the usual settings for work on many cores.</summary>
    public static double Tool(params string[] arguments) => Milliseconds(() => Run(arguments)) / 1000;

    /// <summary>A number in the output of such a command, found by the first group of a pattern.</summary>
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

    /// <summary>How many bytes of memory one call takes.</summary>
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
