using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Who has won a domestic cup.</summary>
[Screen(Constants.DOMESTICCUP_HISTORY_SCREEN)]
public sealed class CupHistoryPage : CupGamePage
{
    protected override int PageWithGroups => Constants.CONTINENTALCUP_HISTORY_SCREEN;

    protected override Control Draw(Cup cup, bool compact) =>
        new DockPanel
        {
            VerticalSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                Choices(cup),
                new HonoursView(cup.Honours, new TrophyRecipe(TrophyKind.Cup, cup.CupDataID), Looks.KnownClub, compact),
            },
        };
}
