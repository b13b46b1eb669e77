using Avalonia.Controls;

namespace Zor.Desktop;

public sealed partial class ModalController
{
    private static readonly ModalRow Statistics = new("Modals/StatsDisplayModal") { ComesBack = true };

    /// <summary>Lists the best players of a competition by one statistic, in the order given.</summary>
    public void ShowPlayerStatModal(StatsViews statType, Dictionary<int, StatContainer> playerStats)
    {
        var modal = DisplayModal(Statistics, Translation.GetText(CompetitionStats.TitleKey(statType)));
        var list = new TopList(playerStats.Count);
        Helpers.PopulateStatsView(list, playerStats, statType, playerStats.Count);
        modal.Node<ScrollViewer>("BottomPanel").Content = list;
    }
}
