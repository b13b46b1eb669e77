using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Measures how long loading the football world takes.</summary>
public sealed class WorldBench : IBench
{
    public IEnumerable<BenchLine> Run()
    {
        yield return new BenchLine(
            "world: all static data with the default pack",
            Measure.Milliseconds(() => WorldLoader.Load()),
            2000,
            "ms"
        );
    }
}
