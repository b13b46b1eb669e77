using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>Measures the matches of a European season: choosing both teams, drawing the result and updating the world.</summary>
public sealed class SeasonMatchesBench : IBench
{
    private const int Seed = 7;
    private const int FullDays = 10;

    public IEnumerable<BenchLine> Run()
    {
        // The game also compiles ahead behind its title page. Most code for the end of a season is needed on one day only.
        WarmUp.CompileNow(typeof(Game).Assembly, typeof(ME.cMatch).Assembly, typeof(RNG).Assembly);
        var game = WorldLoader.Load();
        ChosenCountriesManager.Populate(Continent.Europe);
        game.ManagedClubCountryID = Association.EnglandID;
        game.InitialiseAll(0, Seed, gameLoading: false);
        var season = game.g_season;
        var schedule = season.Schedule;
        double last = 0;
        var days = new List<(int Matches, double Spent)>();
        while (schedule.UnplayedScheduleDate != DateTime.MinValue)
        {
            var day = schedule.UnplayedScheduleDate.Date;
            int due = schedule.getFixtureSetsForDateDay(day).Sum(set => set.Fixtures.Count);
            game.CurrentDate = day.AddHours(23);
            int ended = season.CountriesLeaguesComplete.Count;
            var paused = GC.GetTotalPauseDuration();
            double spent = Measure.Milliseconds(schedule.EnsureUpToDate);
            // The first half of the season is not measured, since the code is still being compiled.
            if (day.Year == game.StartDate.Year)
                continue;
            if (season.CountriesLeaguesComplete.Count > ended)
            {
                // This is a single day, so the time for clearing memory, which comes by chance, is left out.
                last = Math.Max(last, spent - (GC.GetTotalPauseDuration() - paused).TotalMilliseconds);
                continue;
            }
            days.Add((due, spent));
        }
        yield return new BenchLine(
            "a match with its preparation and what follows",
            1000 * days.Sum(day => day.Spent) / days.Sum(day => day.Matches),
            170,
            "µs"
        );
        // This average includes the time for clearing memory.
        yield return new BenchLine(
            "the matches of a full day",
            days.OrderByDescending(day => day.Matches).Take(FullDays).Average(day => day.Spent),
            30,
            "ms"
        );
        yield return new BenchLine("the last matches of a country's leagues, with its awards", last, 120, "ms");
    }
}
