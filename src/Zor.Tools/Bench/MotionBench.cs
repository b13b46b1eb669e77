using ME;
using Zor.Core;

namespace Zor.Tools;

/// <summary>Where men and ball are: asked thousands of times in every state of a match.</summary>
public sealed class MotionBench : IBench
{
    private const int Many = 1_000_000;
    private const int Some = 100_000;

    private readonly SimTime sim = new();

    public IEnumerable<BenchLine> Run()
    {
        var line = FiftySecondsOfRunning();
        yield return new("position of a man at any moment", Measure.Nanoseconds(Many, calls => Ask(line, calls)), 100, "ns");
        yield return new("its allocation", Measure.Bytes(Some, calls => Ask(line, calls)), 0, "bytes");

        var turn = new cRot();
        turn.moveTo(0f, 2f, 1f, 0f, 0, cRot.maxSpeed, cRot.maxAcc);
        yield return new("heading of a man at any moment", Measure.Nanoseconds(Many, calls => Ask(turn, calls)), 100, "ns");

        yield return new("one flight with nets and walls", Measure.Nanoseconds(Some, Kick) / 1000, 5, "µs");
        yield return new("its allocation", Measure.Bytes(Some, Kick), 0, "bytes");
    }

    private cNewRun FiftySecondsOfRunning()
    {
        var rand = new cRand(1);
        var line = new cNewRun(sim);
        while (line.stop < 50f)
            line.moveTo(new(rand.minMax(-50f, 50f), rand.minMax(-38f, 38f)), 7f, 9f);
        return line;
    }

    private static void Ask(cNewRun line, int calls)
    {
        float sum = 0f;
        for (int i = 0; i < calls; i++)
            sum += line.position(i % 500 * 0.1f).vx;
        GC.KeepAlive(sum > float.MaxValue ? line : null);
    }

    private static void Ask(cRot turn, int calls)
    {
        float sum = 0f;
        for (int i = 0; i < calls; i++)
            sum += turn.angle(i % 500 * 0.01f);
        GC.KeepAlive(sum > float.MaxValue ? turn : null);
    }

    private void Kick(int calls)
    {
        for (int i = 0; i < calls; i++)
        {
            v3d pos = new(52f, i % 9 - 4f, i % 3);
            var flight = new p3d(sim, ref pos, new(10f + i % 20, i % 7 - 3f, i % 5 * 2f));
            flight.preCalcSections(true, true);
        }
    }
}
