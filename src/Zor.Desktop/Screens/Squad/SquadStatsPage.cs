using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The best of the user's squad this season, and until it begins those of the last.</summary>
[Screen(Constants.SQUAD_STATS_SCREEN, IsOfOwnClub = true)]
public sealed class SquadStatsPage : GamePage
{
    protected override Control Draw(bool compact) => CompetitionStats.SectionsOfClub(Game.CurrentUserClubData!, compact);
}
