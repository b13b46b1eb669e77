using ME;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>Measures one step of a watched match without drawing it, including its scenes and benches.</summary>
public sealed class MatchViewBench : IBench
{
    private const double Step = 1 / 30.0;
    private const int Steps = 5400,
        Rounds = 4;

    public IEnumerable<BenchLine> Run()
    {
        Headless.Start();
        // The same match is played several times, and the shortest time of each step counts. Other programs can only make a step slower.
        var least = Enumerable.Repeat(double.MaxValue, Steps).ToArray();
        for (int round = 0; round < Rounds; round++)
        {
            var input = TestMatch.Create(7, ClipTable.BuiltIn);
            (input.setup.periods.halfTime, input.setup.periods.fullTime) = (30, 60);
            var play = new MatchPlayback(input);
            var scene = new MatchScene(play.Match, SampleClubs.League[0], SampleClubs.League[1])
            {
                Moment = () => play.Live,
                Trophy = TeamID.HOME,
            };
            for (int i = 0; i < Steps; i++)
                least[i] = Math.Min(
                    least[i],
                    Measure.Milliseconds(() =>
                    {
                        play.Advance(Step);
                        scene.Advance(Step);
                    })
                );
        }
        yield return new("a step of a watched match without drawing, mean", least.Average(), 2, "ms");
        yield return new("a step of a watched match without drawing, worst", least.Max(), 8, "ms");
    }
}
