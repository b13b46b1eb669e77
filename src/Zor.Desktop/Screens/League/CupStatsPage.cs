using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The best players of a domestic cup.</summary>
[Screen(Constants.DOMESTICCUP_STATS_SCREEN)]
public sealed class CupStatsPage : CupGamePage
{
    protected override int PageWithGroups => Constants.CONTINENTALCUP_STATS_SCREEN;

    protected override Control Draw(Cup cup, bool compact) =>
        new DockPanel
        {
            VerticalSpacing = FrameSizes.Of(compact).Gap,
            Children = { Choices(cup), new StatsSections(CompetitionStats.OfCup(cup), 0, compact) },
        };
}
