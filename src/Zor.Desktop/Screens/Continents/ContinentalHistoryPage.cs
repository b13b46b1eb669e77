using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Who has won a continental competition or a tournament of national teams.</summary>
[Screen(Constants.CONTINENTALCUP_HISTORY_SCREEN), Screen(Constants.INTERNATIONALCUP_HISTORY_SCREEN)]
public sealed class ContinentalHistoryPage : ContinentalPage
{
    private readonly SeasonChoices season = new();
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
        if (competition.IsClubMode)
            season.AddTo(choices, SeasonsOf(competition), Redraw);
        else
            season.Chosen = "";
        var head = new DockPanel { Children = { views, choices }, [DockPanel.DockProperty] = Dock.Top };
        Func<short, ClubLook?> lookOf = competition.IsInternationalMode ? Looks.KnownNation : Looks.KnownClub;
        var trophy = new TrophyRecipe(competition.IsInternationalMode ? TrophyKind.International : TrophyKind.Continental, competition.ID);
        return new DockPanel
        {
            VerticalSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                head,
                showsAll ? new WinnersBoard(Offered(competition), lookOf, compact)
                : season.Chosen != ""
                    ? new PastCupView(
                        season.Chosen,
                        CompetitionType.Continental,
                        competition.ID,
                        (WinnerOf(competition, season.Chosen), 0),
                        trophy,
                        compact
                    )
                : new HonoursView(
                    competition.Honours,
                    trophy,
                    lookOf,
                    compact,
                    competition.IsClubMode ? year => season.Choose(year, CompetitionType.Continental, competition.ID) : null
                ),
            },
        };
    }

    /// <summary>The seasons of this career that are over, the latest first.</summary>
    private static List<string> SeasonsOf(Competition competition) =>
        Game.GetInstance()
            .g_season.seasonIdStringManager.seasonIdIndex.AsEnumerable()
            .Reverse()
            .Where(id => id != Season.GetCurrentSeasonID() && WinnerOf(competition, id) != 0)
            .ToList();

    private static short WinnerOf(Competition competition, string season) =>
        competition.Honours.GetValueOrDefault(PastSeason.YearOf(season, CompetitionType.Continental, competition.ID));
}
