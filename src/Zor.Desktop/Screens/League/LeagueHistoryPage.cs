using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The champions of a league and the players with prizes this season; or one past season with its table.</summary>
[Screen(Constants.LEAGUE_HISTORY_SCREEN)]
public sealed class LeagueHistoryPage : LeagueGamePage
{
    private readonly SeasonChoices season = new();

    protected override void OnOpened()
    {
        base.OnOpened();
        if (Subject is not FinalPlace place)
            return;
        Choice = (int)place.League;
        season.Chosen = place.Season;
    }

    protected override Control Draw(ChosenLeague league, bool compact)
    {
        var past = PastSeason.Of(league.AssocID);
        var choices = Choices(league);
        season.AddTo(choices, past.ConvertAll(one => one.Id), Redraw);
        DockPanel.SetDock(choices, Dock.Top);
        return new DockPanel
        {
            VerticalSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                choices,
                past.Find(one => one.Id == season.Chosen) is { } chosen
                    ? new PastTableView(chosen, league.LeagueDataID, compact)
                    : Champions(league, compact),
            },
        };
    }

    private HonoursView Champions(ChosenLeague league, bool compact)
    {
        var awards = new LeagueAwardsPanel(league, compact);
        return new HonoursView(
            league.LeagueData.Honours,
            new TrophyRecipe(TrophyKind.League, league.LeagueDataID),
            Looks.KnownClub,
            compact,
            year => season.Choose(year, CompetitionType.League, league.LeagueDataID),
            awards.IsVisible ? awards : null
        );
    }
}
