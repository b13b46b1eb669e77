using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Who has won a league, and which of its players have won something this season.</summary>
[Screen(Constants.LEAGUE_HISTORY_SCREEN)]
public sealed class LeagueHistoryPage : LeagueGamePage
{
    protected override Control Draw(ChosenLeague league, bool compact)
    {
        var choices = Choices(league);
        DockPanel.SetDock(choices, Dock.Top);
        var awards = new LeagueAwardsPanel(league, compact);
        return new DockPanel
        {
            VerticalSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                choices,
                new HonoursView(
                    league.LeagueData.Honours,
                    new TrophyRecipe(TrophyKind.League, league.LeagueDataID),
                    Looks.KnownClub,
                    compact,
                    awards.IsVisible ? awards : null
                ),
            },
        };
    }
}
