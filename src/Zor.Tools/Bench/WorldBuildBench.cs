using Zor.World;

namespace Zor.Tools;

/// <summary>Measures how long it takes to build the world after a change of its sources.</summary>
public sealed class WorldBuildBench : IBench
{
    public IEnumerable<BenchLine> Run()
    {
        if (WorldFolders.Sources is not { } sources)
            yield break;
        var trial = Directory.CreateTempSubdirectory("zor24-bench-");
        try
        {
            double build = Measure.Milliseconds(() => WorldBuilder.Build(sources, trial.FullName));
            yield return new BenchLine("world: build", build / 1000, 30, "s");
            double check = Measure.Milliseconds(() =>
            {
                using var world = WorldCheck.Open(trial.FullName);
                WorldCheck.Run(world.Game);
            });
            yield return new BenchLine("world: build and check", (build + check) / 1000, 60, "s");
        }
        finally
        {
            trial.Delete(recursive: true);
        }
    }
}
