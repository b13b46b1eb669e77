using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The best players of a domestic cup.</summary>
[Screen(Constants.DOMESTICCUP_STATS_SCREEN)]
public sealed class CupStatsPage : CupGamePage
{
    protected override int PageWithGroups => Constants.CONTINENTALCUP_STATS_SCREEN;

    protected override Control Draw(Cup cup, bool compact) =>
        new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { Choices(cup), Best(cup, compact) } };

    private static Control Best(Cup cup, bool compact) =>
        CompetitionStats.Sections(CompetitionStats.OfCup(cup), CompetitionType.Cup, cup.CupDataID, 0, compact);
}
