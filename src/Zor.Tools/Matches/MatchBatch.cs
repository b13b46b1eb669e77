using System.Collections.Concurrent;
using ME;

namespace Zor.Tools;

/// <summary>Plays matches so that one that breaks off takes nothing with it: it ends with a finding that says how to repeat it.</summary>
/// <param name="play">Plays the match of a seed.</param>
/// <param name="command">What repeats the match of a seed.</param>
public sealed class MatchBatch(Func<int, MatchReport> play, Func<int, string> command)
{
    private const int SecondsBetweenNews = 10;

    /// <summary>Plays the matches of so many seeds on all cores, and says now and then how many are done.</summary>
    public MatchReport[] Play(int firstSeed, int number)
    {
        var reports = new MatchReport[number];
        int done = 0;
        using var news = new Timer(
            _ => Console.Error.WriteLine($"{done} of {number} matches played"),
            null,
            TimeSpan.FromSeconds(SecondsBetweenNews),
            TimeSpan.FromSeconds(SecondsBetweenNews)
        );
        // Match by match, or one core would still have a handful of them when the others are done.
        Parallel.ForEach(
            Partitioner.Create(Enumerable.Range(0, number), EnumerablePartitionerOptions.NoBuffering),
            i =>
            {
                reports[i] = Play(firstSeed + i);
                Interlocked.Increment(ref done);
            }
        );
        return reports;
    }

    public MatchReport Play(int seed)
    {
        try
        {
            return play(seed);
        }
        catch (Exception fault) when (fault is not OutOfMemoryException)
        {
            var report = new MatchReport { seed = seed };
            report.findings.Add(
                $"seed {seed} broke off: {fault.Message} Repeat it with: {command(seed)}{Environment.NewLine}{fault.StackTrace}"
            );
            return report;
        }
    }
}
