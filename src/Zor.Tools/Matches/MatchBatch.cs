using System.Collections.Concurrent;
using ME;

namespace Zor.Tools;

/// <summary>Plays many matches. If one of them fails, the others go on, and a finding says how to repeat it.</summary>
/// <param name="play">Plays the match of a seed.</param>
/// <param name="command">The command that repeats the match of a seed.</param>
public sealed class MatchBatch(Func<int, MatchReport> play, Func<int, string> command)
{
    private const int SecondsBetweenNews = 10;

    /// <summary>Plays the matches of so many seeds on all cores, and says now and then how many are done.</summary>
    public MatchReport[] Play(int firstSeed, int number) => Play([.. Enumerable.Range(firstSeed, number)]);

    /// <inheritdoc cref="Play(int, int)"/>
    public MatchReport[] Play(IReadOnlyList<int> seeds)
    {
        int number = seeds.Count;
        var reports = new MatchReport[number];
        int done = 0;
        using var news = new Timer(
            _ => Console.Error.WriteLine($"{done} of {number} matches played"),
            null,
            TimeSpan.FromSeconds(SecondsBetweenNews),
            TimeSpan.FromSeconds(SecondsBetweenNews)
        );
        // Each core takes one match at a time. With larger parts one core would still be busy when the others have finished.
        Parallel.ForEach(
            Partitioner.Create(Enumerable.Range(0, number), EnumerablePartitionerOptions.NoBuffering),
            i =>
            {
                reports[i] = Play(seeds[i]);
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
