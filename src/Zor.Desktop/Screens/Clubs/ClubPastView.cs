using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>How a club has ended its seasons, and what it has won.</summary>
public sealed class ClubPastView : Grid
{
    public ClubPastView(Club club, bool compact)
    {
        ColumnDefinitions = new ColumnDefinitions(compact ? "3*,2*" : "*,*");
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        var table = new Table<FinalPlace>([
            Columns.Text<FinalPlace>("Season", "gn-Season", 92, place => place.Season, 0, look: "t2"),
            Columns.Text<FinalPlace>("League", "league", 200, place => LeagueData.GetName(place.League), 0, look: "bold"),
            Columns.Number<FinalPlace>("Place", "table-place", 48, place => place.Place, 0, look: "points"),
            Columns.Number<FinalPlace>("Points", "table-points", 48, place => place.Figures?.Points, 1),
            Columns.Text<FinalPlace>("Ending", "", 110, EndingOf, 1, look: "t2"),
        ])
        {
            Items = PastSeason.OfClub(club),
        };
        table.NoData.Title = Translation.GetText(club.IsClubPlayable ? "no-past-seasons" : "no-data-available-for-this-league");
        table.OnRowPress<FinalPlace>(place => UI.GetInstance().ChangeScreen(Constants.LEAGUE_HISTORY_SCREEN, place, forceRedraw: true));
        var titles = WonTitle.OfClub(club.ID);
        var seasons = Pose.Listed("season-by-season", table);
        seasons.VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top;
        Children.Add(seasons);
        Children.Add(
            new Border
            {
                Classes = { "panel" },
                VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top,
                Child = titles.Count == 0 ? new EmptyNote { Title = Translation.GetText("no-trophies-yet") } : TitleRow.List(titles),
                [ColumnProperty] = 1,
            }
        );
    }

    private static string EndingOf(FinalPlace place) =>
        place.Ending switch
        {
            SeasonEnding.Champions => TableZones.NameOf(TableZone.Champions),
            SeasonEnding.Promoted => TableZones.NameOf(TableZone.Promotion),
            SeasonEnding.Relegated => TableZones.NameOf(TableZone.Relegation),
            _ => "",
        };
}
