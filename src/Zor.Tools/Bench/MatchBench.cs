using System.Diagnostics;
using ME;

namespace Zor.Tools;

/// <summary>Measures the match engine: a state, a whole match, the memory that it keeps, and the look-ups of the match view.</summary>
public sealed class MatchBench : IBench
{
    private const int Matches = 12;
    private const int LookUps = 200_000;
    private const int Flights = 20_000;

    public IEnumerable<BenchLine> Run()
    {
        Play(0);
        var states = new List<double>();
        double shortest = double.MaxValue;
        for (int seed = 1; seed <= Matches; seed++)
            shortest = Math.Min(shortest, Measure.Milliseconds(() => states.AddRange(Play(seed))));
        states.Sort();
        yield return new("one state of a match, mean", states.Average(), 0.1, "ms");
        yield return new("one state of a match, 99 of 100", states[states.Count * 99 / 100], 0.25, "ms");
        yield return new("a whole match without a window", shortest, 360, "ms");

        long before = GC.GetAllocatedBytesForCurrentThread();
        int count = Play(1).Count;
        yield return new("memory allocated by a state", (GC.GetAllocatedBytesForCurrentThread() - before) / 1024.0 / count, 4.5, "KB");

        yield return new("start of a match", Enumerable.Range(0, 5).Min(seed => Measure.Milliseconds(() => Start(seed))), 50, "ms");
        long empty = GC.GetTotalMemory(true);
        var match = Start(1);
        for (float time = 0f; time < 2000f; time += 1f)
            match.update(time);
        yield return new("memory kept by a match", (GC.GetTotalMemory(true) - empty) / 1024.0 / 1024.0, 8, "MB");

        var man = match.teams[0].players.Values[5];
        yield return new("position of a man at any moment", Measure.Nanoseconds(LookUps, calls => Positions(match, man, calls)), 100, "ns");
        yield return new("heading of a man at any moment", Measure.Nanoseconds(LookUps, calls => Headings(match, man, calls)), 100, "ns");
        yield return new(
            "their allocation",
            Measure.Bytes(LookUps, calls => Positions(match, man, calls)) + Measure.Bytes(LookUps, calls => Headings(match, man, calls)),
            0,
            "bytes"
        );
        yield return new("one flight with nets and walls", Measure.Nanoseconds(Flights, calls => Fly(match, calls)) / 1000, 1, "µs");
        // This does not include creating the career from which the clubs come.
        yield return new("200 matches on all cores", Measure.Printed(@"matches in ([\d.]+) s", "match", "-n", "200"), 14, "s");
    }

    private static MatchInput Input(int seed) => TestMatch.Create(seed, ClipTable.BuiltIn);

    private static cMatch Start(int seed) => new cSoccerEngine(Input(seed), new HeadlessHost()).match;

    /// <summary>Plays a match and returns how many milliseconds each of its states took.</summary>
    private static List<double> Play(int seed)
    {
        var watch = new Watch();
        var match = new cSoccerEngine(Input(seed), watch).match;
        match.GoUnwatched();
        for (float time = 0f; !match.finished; time += 1f)
            match.update(time);
        return watch.States;
    }

    private static void Positions(cMatch match, cPlayer man, int calls)
    {
        float sum = 0f;
        for (int i = 0; i < calls; i++)
            sum += man.newRun.positionAbs(match.liveMatchTime - 45f + i % 65).vx;
        GC.KeepAlive(sum);
    }

    private static void Headings(cMatch match, cPlayer man, int calls)
    {
        float sum = 0f;
        for (int i = 0; i < calls; i++)
            sum += match.getRotationAbs(man, match.liveMatchTime - 45f + i % 65);
        GC.KeepAlive(sum);
    }

    private static void Fly(cMatch match, int calls)
    {
        float sum = 0f;
        for (int i = 0; i < calls; i++)
        {
            v3d from = new(30f, i % 20 - 10f, 0f);
            var flight = new p3d(match.sim, ref from, new v3d(28f, 10f - i % 20, 6f));
            flight.preCalcSections(true, true);
            sum += flight.position(3f).vx;
        }
        GC.KeepAlive(sum);
    }

    private sealed class Watch : HeadlessHost
    {
        private long last = Stopwatch.GetTimestamp();

        public List<double> States { get; } = new(9000);

        public override void StateMade(cMatch match)
        {
            base.StateMade(match);
            long now = Stopwatch.GetTimestamp();
            States.Add(Stopwatch.GetElapsedTime(last, now).TotalMilliseconds);
            last = now;
        }
    }
}
