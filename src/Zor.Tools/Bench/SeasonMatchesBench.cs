using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>The matches of a European season: both sides picked, the result drawn and carried into the world.</summary>
public sealed class SeasonMatchesBench : IBench
{
    private const int Seed = 7;

    public IEnumerable<BenchLine> Run()
    {
        var game = WorldLoader.Load();
        ChosenCountriesManager.Populate(Continent.Europe);
        game.ManagedClubCountryID = Association.EnglandID;
        game.InitialiseAll(0, Seed, gameLoading: false);
        var season = game.g_season;
        var schedule = season.Schedule;
        double all = 0,
            fullest = 0,
            last = 0;
        int matches = 0,
            most = 0;
        while (schedule.UnplayedScheduleDate != DateTime.MinValue)
        {
            var day = schedule.UnplayedScheduleDate.Date;
            int due = schedule.getFixtureSetsForDateDay(day).Sum(set => set.Fixtures.Count);
            game.CurrentDate = day.AddHours(23);
            int ended = season.CountriesLeaguesComplete.Count;
            double spent = Measure.Milliseconds(schedule.EnsureUpToDate);
            // The first half of the season warms up.
            if (day.Year == game.StartDate.Year)
                continue;
            if (season.CountriesLeaguesComplete.Count > ended)
            {
                last = Math.Max(last, spent);
                continue;
            }
            all += spent;
            matches += due;
            if (due > most)
                (most, fullest) = (due, spent);
        }
        yield return new BenchLine("a match with its preparation and what follows", 1000 * all / matches, 170, "µs");
        yield return new BenchLine($"the {most} matches of the season's fullest day", fullest, 30, "ms");
        yield return new BenchLine("the last matches of a country's leagues, with its awards", last, 120, "ms");
    }
}
