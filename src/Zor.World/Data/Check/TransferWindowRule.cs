/*
 * Compares the transfer windows of each association that has a league, played or not, with those
 * expected for its continent. It then looks the other way, for windows of associations that the
 * game does not know, and finally counts the rows of the league schedule table.
 */
namespace Zor.World;

/// <summary>Every association with clubs lets them trade before the season and once more in its course.</summary>
public sealed class TransferWindowRule() : Rule(SQLiteDataService.StaticDatabaseFilename)
{
    private const int LeagueWeekRows = 29;

    /// <summary>First and last day before the season, and the month of the other window.</summary>
    private static readonly Dictionary<CalendarRegion, ((int Day, int Month) Opens, (int Day, int Month) Closes, int Month)> Expected =
        new()
        {
            [CalendarRegion.Europe] = ((1, 7), (31, 8), 1),
            [CalendarRegion.Americas] = ((1, 1), (28, 2), 7),
            [CalendarRegion.Asia] = ((1, 2), (31, 3), 7),
        };

    protected override void Test(Game game)
    {
        // A lookup gives an empty group for an unknown key, so an association without windows is
        // reported by the count below and does not stop the check.
        var windows = game.StaticTables.transferWindowTbl.GetItems().ToLookup(window => window.AssociationId);
        foreach (
            int association in LeagueData.GetAllPlayableAndUnplayableLeagueData().Select(league => (int)league.AssociationID).Distinct()
        )
        {
            var (opens, closes, month) = Expected[CalendarRegion.Of(CountryData.GetContinent(association))];
            var own = windows[association].ToList();
            // Two windows with one match for each kind leave no room for a third or a double. The
            // window in mid-season must fill its month from the 1st to the 31st, which for Europe
            // is January.
            Expect(
                own.Count == 2
                    && own.Exists(w => w.IsPreSeason == 1 && (w.StartDay, w.StartMonth) == opens && (w.EndDay, w.EndMonth) == closes)
                    && own.Exists(w => w is { IsPreSeason: 0, StartDay: 1, EndDay: 31 } && w.StartMonth == month && w.EndMonth == month),
                $"association {association}",
                $"has not the two transfer windows of its continent"
            );
        }
        foreach (int association in windows.Select(group => group.Key).Where(id => !game.g_CountryData.ContainsKey(id)))
            Expect(false, $"association {association}", $"has transfer windows and does not exist");
        int rows = game.StaticTables.leagueScheduleTbl.GetItems().Count();
        Expect(rows == LeagueWeekRows, nameof(LeagueScheduleRec), $"has {rows} rows and not {LeagueWeekRows}");
    }
}
