/*
 * Builds two panels side by side, the best scorers and the best providers, from one list of
 * players. The constructor gathers that list with the statistics for each player's present club,
 * and the local function Best filters, ranks and draws it once per statistic.
 */
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The players with the most goals and assists this season, in the user's league and the other first divisions.</summary>
public sealed class WorldNewsStats : Grid
{
    private const int Shown = 10;

    public WorldNewsStats(bool compact)
    {
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        ColumnDefinitions = new ColumnDefinitions("*,*");
        // The user's league may itself be a first division, so its players could be listed twice.
        var season = PlayerList
            .GetPlayersListForManagedLeague()
            .Concat(PlayerList.GetPlayersListForTopLoadedDivisions())
            .DistinctBy(player => player.Id)
            .Where(player => player.HasCareerStats)
            .Select(player => (player.Id, Stats: player.CareerStats.GetCurrentSeasonStatsForClub(player.ClubId)))
            .ToList();
        // Both panels read the same finished list, so the players and their statistics are
        // gathered once.
        Children.Add(Best(StatType.Goal, "goals", 0));
        Children.Add(Best(StatType.Assist, "assists", 1));

        Border Best(StatType type, TextKey title, int column)
        {
            // Players with none are left out, so a panel may hold fewer than ten, or nobody early
            // in a season. The sort is stable: on equal numbers, players from the user's league
            // stay ahead, since they were listed first. ToDictionary throws on a repeated id, so
            // it depends on the DistinctBy above.
            var best = season
                .Where(player => player.Stats.GetStat(type) > 0)
                .OrderByDescending(player => player.Stats.GetStat(type))
                .Take(Shown)
                .ToDictionary(player => player.Id, player => player.Stats);
            var list = new TopList(Shown, compact ? 53 : 85);
            Helpers.PopulateStatsPanel(list, best, type, Shown, Translation.GetText("no-players-yet"));
            var head = new TextBlock
            {
                Classes = { "panelTitle" },
                Text = Translation.GetText(title),
                Height = compact ? 40 : 48,
                Padding = new Avalonia.Thickness(16, compact ? 10 : 14),
                [DockPanel.DockProperty] = Dock.Top,
            };
            return new Border
            {
                Classes = { "panel" },
                Child = new DockPanel { Children = { head, list } },
                [ColumnProperty] = column,
            };
        }
    }
}
