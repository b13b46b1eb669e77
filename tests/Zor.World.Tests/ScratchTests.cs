using System.Diagnostics;
namespace Zor.World.Tests;
[Collection(ProcessWide.Name)]
public sealed class ScratchTests
{
    [Fact]
    public void Run()
    {
        var log = new List<string>();
        var folder = Directory.CreateTempSubdirectory("zor24-x-").FullName;
        DataFolder.Open(folder);
        Settings.Close();
        var watch = Stopwatch.StartNew();
        void Lap(string what) { log.Add($"{what}: {watch.Elapsed.TotalMilliseconds:0.0}"); watch.Restart(); }
        var game = WorldLoader.Load();
        Lap("load");
        ChosenCountriesManager.Populate(Continent.Europe);
        NewCareer.Begin(game, 64, 0, 7);
        game.CurrentDate = game.StartDate = new DateTime(2023, 7, 7, 14, 0, 0);
        Lap("begin");
        ChosenCountriesManager.CreateAssociations();
        Lap("seasons");
        Helpers.calculateTableEntries();
        Lap("tables");
        Helpers.calculateTableEntries();
        Lap("tables again");
        var s = game.g_season.Schedule;
        log.Add($"leagues {game.g_season.Leagues.Count} fixtures {s.DEBUG_GetScheduledGamesCount()} sets {s.schedule.Count()} first {s.schedule[0].Date} last {s.schedule.List[^1].Date} next {s.UnplayedScheduleDate} {s.UnplayedScheduleDateForDisplay} {s.UnplayedScheduleDateForCustomer}");
        log.Add("hours " + string.Join(" ", s.schedule.GroupBy(x => (x.Date.DayOfWeek, x.Date.Hour)).OrderBy(g => g.Key).Select(g => $"{g.Key.DayOfWeek}{g.Key.Hour}:{g.Sum(x => x.Fixtures.Count)}")));
        for (int year = 0; year < 3; year++)
        {
            var chance = new RNG(); chance.SetSeed(year + 1);
            int sets = 0; double worst = 0;
            while (s.UnplayedScheduleDate != DateTime.MinValue)
            {
                var w = Stopwatch.StartNew();
                game.CurrentDate = s.UnplayedScheduleDate;
                var set = s.getFixtureSetForDate(s.UnplayedScheduleDate, false);
                if (set != null) foreach (var f in set.Fixtures.Where(f => f.TeamsInitialised && !f.IsPlayed)) { f.score = [(byte)chance.GetRand(0, 3), (byte)chance.GetRand(0, 3)]; f.isPlayed = true; }
                s.BringUpToDate(); sets++;
                worst = Math.Max(worst, w.Elapsed.TotalMilliseconds);
            }
            Lap($"year {year} sets {sets} worst {worst:0.0}");
            log.Add($"{game.CurrentDate} between {game.g_season.CountriesBetweenSeasons.Count} complete {game.g_season.CountriesLeaguesComplete.Count} unplayed {s.schedule.SelectMany(x => x.Fixtures).Count(f => !f.IsPlayed)}");
            game.CurrentDate = new DateTime(2024 + year, 7, 1, 1, 0, 0);
            game.BringSeasonsUpToDate();
            Lap("roll-over");
            log.Add($"fixtures {s.DEBUG_GetScheduledGamesCount()} sets {s.schedule.Count()} first {s.schedule[0].Date} last {s.schedule.List[^1].Date} id {game.g_season.SeasonID}");
            var bad = game.g_season.Leagues.Where(l => l.ClubID.Distinct().Count() != l.NumClubs || l.ClubID.Any(c => Game.clubData(c)!.LeagueID != l.LeagueDataID)).Select(l => l.LeagueDataID);
            log.Add("bad leagues " + string.Join(",", bad));
        }
        File.WriteAllLines("/tmp/kit/cal1.scratch", log);
    }
}
