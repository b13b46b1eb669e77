using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The best scorers, passers and players of a league, and those with the most cards. Each heading opens a longer list.</summary>
[Screen(Constants.LEAGUE_STATS_SCREEN)]
public sealed class LeagueStatsPage : LeagueGamePage
{
    protected override Control Draw(ChosenLeague league, bool compact)
    {
        var all = CompetitionStats.OfLeague(league.LeagueDataID);
        // A player is ranked by his average rating after half as many matches as the user's club has played.
        int fewest = (Game.CurrentUserClubData?.NumberOfLeagueGamesPlayed ?? 0) / 2;

        double gap = FrameSizes.Of(compact).Gap;
        var sections = CompetitionStats.Sections(all, CompetitionType.League, league.LeagueDataID, fewest, compact);
        var choices = Choices(league);
        DockPanel.SetDock(choices, Dock.Top);
        return new DockPanel { VerticalSpacing = gap, Children = { choices, sections } };
    }
}
