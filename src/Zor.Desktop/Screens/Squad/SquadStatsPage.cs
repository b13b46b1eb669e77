using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The best players of the user's squad this season; before its first match, those of last season.</summary>
[Screen(Constants.SQUAD_STATS_SCREEN, IsOfOwnClub = true)]
public sealed class SquadStatsPage : GamePage
{
    protected override Control Draw(bool compact) => CompetitionStats.SectionsOfClub(Game.CurrentUserClubData!, compact);
}
