using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Who has won a continental competition or a tournament of national teams.</summary>
[Screen(Constants.CONTINENTALCUP_HISTORY_SCREEN), Screen(Constants.INTERNATIONALCUP_HISTORY_SCREEN)]
public sealed class ContinentalHistoryPage : ContinentalPage
{
    protected override Control Draw(Competition competition, bool compact)
    {
        var choices = Choices(competition);
        DockPanel.SetDock(choices, Dock.Top);
        var kind = competition.IsInternationalMode ? TrophyKind.International : TrophyKind.Continental;
        return new DockPanel
        {
            VerticalSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                choices,
                new HonoursView(
                    competition.Honours,
                    new TrophyRecipe(kind, competition.ID),
                    competition.IsInternationalMode ? Looks.KnownNation : Looks.KnownClub,
                    compact
                ),
            },
        };
    }
}
