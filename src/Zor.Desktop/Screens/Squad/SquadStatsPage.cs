using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The best of the user's squad this season.</summary>
[Screen(Constants.SQUAD_STATS_SCREEN, IsOfOwnClub = true)]
public sealed class SquadStatsPage : GamePage
{
    protected override Control Draw(bool compact)
    {
        var club = Game.CurrentUserClubData!;
        var season = club
            .squad.playerData.Where(player => player.HasCareerStats)
            .Select(player => (player.Id, Stats: player.CareerStats.GetCurrentSeasonStatsForClub(club.ID)))
            .Where(entry => entry.Stats.TotalAppearances > 0)
            .ToDictionary(entry => entry.Id, entry => entry.Stats);
        return new StatsSections(season, 0, compact);
    }
}
