using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Measures what clubs and players cost in a long career.</summary>
public sealed class PeopleBench : IBench
{
    private const int Seed = 7;

    public IEnumerable<BenchLine> Run()
    {
        long empty = GC.GetTotalMemory(true);
        PeopleRun run = null!;
        yield return new BenchLine(
            "people: ten seasons, loading included",
            Measure.Milliseconds(() =>
            {
                run = new PeopleRun(WorldLoader.Load(), Association.EnglandID, 0, Seed);
                run.To(run.Game.StartDate.Date.AddYears(10));
            }) / 1000,
            20,
            "s"
        );
        var game = run.Game;

        yield return new BenchLine("people: all cached ratings", Best(PlayerList.RefreshPlayerCachedRatings), 150, "ms");
        yield return new BenchLine("people: squads of all clubs", Best(ClubList.RefreshSquads), 250, "ms");
        var calendar = new ContinueRun(game);
        double quiet = double.MaxValue,
            first = double.MaxValue,
            july = double.MaxValue;
        for (int i = 0; i < 800; i++)
        {
            var day = game.CurrentDate.Date;
            double ms = Measure.Milliseconds(() => calendar.To(day.AddDays(1)));
            if (day is { Day: 1, Month: 7 })
                july = Math.Min(july, ms);
            else if (day is { Day: 1, Month: 4 or 5 or 9 or 10 or 11 or 12 })
                first = Math.Min(first, ms);
            else if (day.Day > 7)
                quiet = Math.Min(quiet, ms);
        }
        yield return new BenchLine("people: a July's retirements and newcomers", july, 300, "ms");
        yield return new BenchLine("people: a quiet day", quiet, 1, "ms");
        yield return new BenchLine("people: the first of a month", first, 20, "ms");

        // Those of the first players were voted on and take three times as long, but by now most players are younger.
        var player = game.ActivePlayers.All.First(player => player.AttributesRankVotes == 0);
        yield return new BenchLine(
            "people: one player's attributes",
            Measure.Nanoseconds(
                10_000,
                calls =>
                {
                    for (int i = 0; i < calls; i++)
                        Attribs.GetAttributesForDisplay(player);
                }
            ) / 1000,
            20,
            "µs"
        );
        var squad = game.g_ClubData.GetAt(0).Value.squad;
        yield return new BenchLine(
            "people: one squad's value",
            Measure.Nanoseconds(
                1000,
                calls =>
                {
                    for (int i = 0; i < calls; i++)
                        GC.KeepAlive(squad.playerData.Sum(member => (long)member.Value));
                }
            ) / 1e6,
            1,
            "ms"
        );

        run.To(game.StartDate.Date.AddYears(25));
        yield return new BenchLine("people: memory after 25 seasons", (GC.GetTotalMemory(true) - empty) / (double)(1 << 20), 120, "MB");
        GC.KeepAlive(run);
    }

    private static double Best(Action work) => Enumerable.Range(0, 5).Min(_ => Measure.Milliseconds(work));
}
