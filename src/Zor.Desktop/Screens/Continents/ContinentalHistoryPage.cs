using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Who has won a continental competition or a tournament of national teams.</summary>
[Screen(Constants.CONTINENTALCUP_HISTORY_SCREEN), Screen(Constants.INTERNATIONALCUP_HISTORY_SCREEN)]
public sealed class ContinentalHistoryPage : ContinentalPage
{
    private bool showsAll;

    protected override Control Draw(Competition competition, bool compact)
    {
        var views = new Tabs
        {
            Classes = { "segments" },
            VerticalAlignment = VerticalAlignment.Center,
            ItemsSource = new[]
            {
                Translation.GetText("one-competition"),
                Translation.GetText("all-since", ("Year", Game.GetInstance().StartDate.Year.ToString(AppState.Culture))),
            },
            SelectedIndex = showsAll ? 1 : 0,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("Winners");
        views.SelectionChanged += (_, _) =>
        {
            if (views.SelectedIndex < 0 || showsAll == (views.SelectedIndex == 1))
                return;
            showsAll = !showsAll;
            Redraw();
        };
        var choices = Choices(competition);
        choices.IsVisible = !showsAll;
        var head = new DockPanel { Children = { views, choices }, [DockPanel.DockProperty] = Dock.Top };
        Func<short, ClubLook?> lookOf = competition.IsInternationalMode ? Looks.KnownNation : Looks.KnownClub;
        var kind = competition.IsInternationalMode ? TrophyKind.International : TrophyKind.Continental;
        return new DockPanel
        {
            VerticalSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                head,
                showsAll
                    ? new WinnersBoard(Offered(competition), lookOf, compact)
                    : new HonoursView(competition.Honours, new TrophyRecipe(kind, competition.ID), lookOf, compact),
            },
        };
    }
}
