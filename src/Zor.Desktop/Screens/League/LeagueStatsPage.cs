using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Who scores, who sets up, who shines and who is booked in a league. Each heading opens the longer list.</summary>
[Screen(Constants.LEAGUE_STATS_SCREEN)]
public sealed class LeagueStatsPage : LeagueGamePage
{
    protected override Control Draw(ChosenLeague league, bool compact)
    {
        var all = CompetitionStats.OfLeague(league.LeagueDataID);
        // Half of what the user's club has played makes a season that can be judged.
        int fewest = (Game.CurrentUserClubData?.NumberOfLeagueGamesPlayed ?? 0) / 2;

        double gap = FrameSizes.Of(compact).Gap;
        var sections = CompetitionStats.Sections(
            all,
            PastSeason.Of(league.AssocID).FirstOrDefault()?.Id,
            CompetitionType.League,
            league.LeagueDataID,
            fewest,
            compact
        );
        var choices = Choices(league);
        DockPanel.SetDock(choices, Dock.Top);
        return new DockPanel { VerticalSpacing = gap, Children = { choices, sections } };
    }
}
