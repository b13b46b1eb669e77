using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The best players of a continental competition or of a tournament of national teams.</summary>
[Screen(Constants.CONTINENTALCUP_STATS_SCREEN), Screen(Constants.INTERNATIONALCUP_STATS_SCREEN)]
public sealed class ContinentalStatsPage : ContinentalPage
{
    protected override Control Draw(Competition competition, bool compact)
    {
        var choices = Choices(competition);
        DockPanel.SetDock(choices, Dock.Top);
        return new DockPanel
        {
            VerticalSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                choices,
                CompetitionStats.Sections(
                    CompetitionStats.OfCompetition(competition),
                    competition.IsClubMode ? CompetitionType.Continental : CompetitionType.International,
                    competition.ID,
                    0,
                    compact
                ),
            },
        };
    }
}
