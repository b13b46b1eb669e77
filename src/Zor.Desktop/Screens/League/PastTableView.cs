using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>How a league ended in a season, and who were its best players.</summary>
public sealed class PastTableView : Grid
{
    public PastTableView(PastSeason season, short league, bool compact)
    {
        ColumnDefinitions = new ColumnDefinitions(compact ? "*,352" : "*,560");
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        var rows = season.TableOf(league).ConvertAll(RowOf);
        bool hasFigures = rows.Exists(row => row.Played > 0);
        var table = new Table<StandingView>(StandingsTable.OfPast(hasFigures))
        {
            Items = rows,
            IsOwn = row => Looks.IsOwn(row.Club),
            IsDense = true,
        };
        table.OnRowPress<StandingView>(row => UI.GetInstance().OpenClub(row.Club.Id));
        var legend = new ZoneLegend([
            .. rows.Select(row => row.Zone)
                .Distinct()
                .Where(zone => zone != TableZone.None)
                .Select(zone => (zone, TableZones.NameOf(zone))),
        ])
        {
            Margin = new Thickness(16, compact ? 8 : 14),
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        Children.Add(
            new Border
            {
                Classes = { "panel" },
                Padding = new Thickness(0, 8, 0, 0),
                Child = new DockPanel { Children = { legend, table } },
            }
        );
        Children.Add(
            new StatsSections(PastSeason.PlayersOf(season.Id, CompetitionType.League, league), compact, columns: 1) { [ColumnProperty] = 1 }
        );
    }

    private static StandingView RowOf(FinalPlace place)
    {
        var figures = place.Figures ?? default;
        return new StandingView(
            place.Place,
            Looks.KnownClub(place.Club) ?? ClubLook.None,
            figures.Won,
            figures.Drawn,
            figures.Lost,
            figures.For,
            figures.Against,
            figures.Points,
            Zone: place.Ending switch
            {
                SeasonEnding.Champions => TableZone.Champions,
                SeasonEnding.Promoted => TableZone.Promotion,
                SeasonEnding.Relegated => TableZone.Relegation,
                _ => TableZone.None,
            }
        );
    }
}
