using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>Measures how long the days of a career in Europe take.</summary>
public sealed class CalendarBench : IBench
{
    private const int Seed = 7;
    private const int FullSaturday = 200;

    public IEnumerable<BenchLine> Run()
    {
        // The game does so behind its title page, before anybody can begin a career.
        WarmUp.CompileNow(typeof(Game).Assembly, typeof(RNG).Assembly);
        CareerRun career = null!;
        yield return new BenchLine(
            "calendar: a new career, loading included",
            Measure.Milliseconds(() => career = new CareerRun(WorldLoader.Load(), new CareerPlan("ENG", 0, Seed, ""))) / 1000,
            5,
            "s"
        );
        using var opened = career;
        var game = career.Game;
        var run = new ContinueRun(game);
        double press = Measure.Milliseconds(() => game.Continue());
        double season = Measure.Milliseconds(() => run.To(new DateTime(2024, 7, 1)));
        yield return new BenchLine("calendar: Continue over three days of trade", press, 400, "ms");
        yield return new BenchLine("calendar: a European season", season / 1000, 5.5, "s");
        yield return new BenchLine(
            "calendar: the new seasons of July",
            Measure.Milliseconds(() => run.To(game.CurrentDate.AddHours(2))),
            1000,
            "ms"
        );

        // The second season, day by day.
        List<double> quiet = [],
            trade = [],
            full = [],
            last = [];
        var schedule = game.g_season.Schedule;
        while (game.CurrentDate < new DateTime(2025, 6, 1))
        {
            var day = game.CurrentDate.Date;
            int matches = schedule.getFixtureSetsForDateDay(day).Sum(set => set.Fixtures.Count);
            bool isLastOfTrade = Game.CurrentUserClubAssociation.IsLastDayOfTransferWindow;
            bool isMarketOpen = game.ChosenCountries.Exists(id => game.g_association[id].IsTransferWindowOpen);
            double spent = Measure.Milliseconds(() => run.To(day.AddDays(1)));
            if (isLastOfTrade)
                last.Add(spent);
            else if (matches == 0 && day.Day > 1 && day.DayOfWeek != DayOfWeek.Saturday)
                (isMarketOpen ? trade : quiet).Add(spent);
            // Trade takes longer than the matches, so days with both would only show how many there are of them.
            else if (matches > FullSaturday && !isMarketOpen)
                full.Add(spent);
        }
        yield return new BenchLine("calendar: a quiet day", Median(quiet), 4, "ms");
        yield return new BenchLine("calendar: a day without matches while clubs trade", Median(trade), 30, "ms");
        yield return new BenchLine($"calendar: a day of more than {FullSaturday} matches", Median(full), 30, "ms");

        yield return new BenchLine("calendar: the last day of a transfer window", Median(last), 300, "ms");

        var check = new ValidateGameState();
        yield return new BenchLine(
            "calendar: one validation",
            Measure.Milliseconds(() =>
            {
                check.ValidatePlayersAndClubs();
                check.ValidateFixtures();
            }),
            1000,
            "ms"
        );
    }

    private static double Median(List<double> times) => times.Order().ElementAt(times.Count / 2);
}
