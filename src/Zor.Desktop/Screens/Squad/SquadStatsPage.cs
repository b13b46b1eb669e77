using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The best players of the user's squad this season.</summary>
[Screen(Constants.SQUAD_STATS_SCREEN, IsOfOwnClub = true)]
public sealed class SquadStatsPage : GamePage
{
    protected override Control Draw(bool compact) =>
        new StatsSections(CompetitionStats.OfClub(Game.CurrentUserClubData!), 0, compact, isOfOneClub: true);
}
