using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Any league of the career in four views, with its match weeks and a graph of one club's places.</summary>
[Screen(Constants.LEAGUE_TABLE_SCREEN)]
public sealed class LeagueTablePage : LeagueGamePage
{
    private static readonly LeagueConference?[] Conferences = [null, LeagueConference.Western, LeagueConference.Eastern];

    private const int HomeAway = 1,
        Form = 2;

    private int view;

    /// <summary>The chosen conference. It is reset when the user changes to another league.</summary>
    private int conference;

    public override object? Choice
    {
        get => (base.Choice, conference);
        set => (base.Choice, conference) = value is (int league, int chosen) ? (league, chosen) : (GroupChoices.None, 0);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        conference = 0;
    }

    protected override Control Draw(ChosenLeague league, bool compact)
    {
        var weeks = LeagueWeeks.Of(league);
        var standings = StandingViews.WithPlaces(weeks.Standings());
        var side = new Grid
        {
            Width = compact ? 352 : 560,
            Margin = new Thickness(FrameSizes.Of(compact).Gap, 0, 0, 0),
            RowDefinitions = new RowDefinitions(compact ? "*,200" : "*,296"),
            RowSpacing = FrameSizes.Of(compact).Gap,
            Children = { new MatchWeekPanel(weeks, compact), Way(league, weeks) },
            [DockPanel.DockProperty] = Dock.Right,
        };
        var table = new Decorator();
        var views = Pose.Views(
                table,
                new TextKey[] { "table", "home-away", "league-form", "attendance" }.Select(key => Translation.GetText(key)),
                view,
                chosen =>
                {
                    view = chosen;
                    // The table with home and away records needs the whole width.
                    side.IsVisible = view != HomeAway;
                    return Table(league, standings);
                }
            )
            .Id("TableViews");
        views.Classes.Add("segments");
        views.VerticalAlignment = VerticalAlignment.Center;
        DockPanel.SetDock(views, Dock.Right);
        var choices = Choices(league);
        if (league.AssocID == Association.UnitedStatesID)
        {
            choices.Add(
                Translation.GetText("choose-conference"),
                [Translation.GetText("conference-all"), Translation.GetText("conference-west"), Translation.GetText("conference-east")],
                chosen =>
                {
                    conference = chosen;
                    Redraw();
                },
                conference
            );
        }
        var head = new DockPanel
        {
            // The head grows when the choices need a second line.
            MinHeight = compact ? 52 : 64,
            Margin = new Thickness(16, 0),
            Children = { views, choices },
            [DockPanel.DockProperty] = Dock.Top,
        };
        if (compact)
            foreach (var (i, box) in choices.Children.OfType<ChoiceBox>().Index())
                box.Width = i == 1 ? 196 : 148;
        if (compact && choices.Children.Count > 2)
        {
            // Three drop-downs and the tabs don't fit one line.
            head.MinHeight = 100;
            DockPanel.SetDock(views, Dock.Bottom);
            views.HorizontalAlignment = HorizontalAlignment.Left;
        }
        var legend = new ZoneLegend([
            .. standings
                .Select(row => row.Zone)
                .Distinct()
                .Where(zone => zone != TableZone.None)
                .Select(zone => (zone, TableZones.NameOf(zone))),
        ])
        {
            Margin = new Thickness(16, compact ? 8 : 14),
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        var main = new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { head, legend, table } },
        };

        return new DockPanel { Children = { side, main } };
    }

    protected override void Choose(ChosenLeague league)
    {
        conference = 0;
        base.Choose(league);
    }

    private Control Table(ChosenLeague league, StandingView[] standings)
    {
        short own = Game.GetCurrentUserClubID();
        var shown = Array.FindAll(standings, row => IsShown(row.Club.Id));
        if (view == 0)
        {
            var table = new StandingsTable
            {
                Items = Renumbered(league, shown),
                IsOwn = row => row.Club.Id == own,
                IsDense = true,
            };
            table.OnRowPress<StandingView>(row => Hub.OpenClub(row.Club.Id));
            return table;
        }
        var records = LeagueRecord.Of(
            Game.GetInstance().g_season.Schedule.Index.OfCompetition(CompetitionType.League, league.LeagueDataID)
        );
        var rows = (view == Form ? ByForm(league, standings).Where(row => IsShown(row.Club.Id)) : Renumbered(league, shown))
            .Select(row =>
            {
                short club = (short)row.Club.Id;
                return new LeagueRow(
                    row,
                    records.GetValueOrDefault(club),
                    ChosenLeague.GetPointsFromLast6Games(row.Form),
                    Club.GetStadiumSize(club)
                );
            })
            .ToArray();
        var wide = view switch
        {
            HomeAway => LeagueTables.HomeAway(),
            Form => LeagueTables.Form(),
            _ => LeagueTables.Attendance(),
        };
        (wide.Items, wide.IsOwn, wide.IsDense) = (rows, row => row.Standing.Club.Id == own, true);
        wide.OnRowPress<LeagueRow>(row => Hub.OpenClub(row.Standing.Club.Id));
        return wide;
    }

    private bool IsShown(int club) => Conferences[conference] is not { } chosen || Game.clubData((short)club)?.Conference == chosen;

    /// <summary>Within a conference the places are counted anew.</summary>
    private StandingView[] Renumbered(ChosenLeague league, StandingView[] shown)
    {
        if (conference == 0)
            return shown;
        var continental = Helpers.GetContinentalPromoted(league);
        return [.. shown.Select((row, place) => At(place + 1, row, league, continental))];
    }

    private static IEnumerable<StandingView> ByForm(ChosenLeague league, StandingView[] standings)
    {
        var continental = Helpers.GetContinentalPromoted(league);
        return Helpers
            .GetLeagueFormStats(league)
            .Select((entry, place) => At(place + 1, standings.First(row => row.Club.Id == entry[0]), league, continental));
    }

    /// <summary>A row that stands at another place than in the whole table. Before the first match there are no places.</summary>
    private static StandingView At(int place, StandingView row, ChosenLeague league, List<int> continental) =>
        row.Place == 0 ? row : row with { Place = place, Climbed = 0, Zone = TableZones.Of(league, place, row.Club.Id, continental) };

    /// <summary>A graph of the places that the user's club has had each week; in a league without it, those of the leader.</summary>
    private static Border Way(ChosenLeague league, LeagueWeeks weeks)
    {
        short own = Game.GetCurrentUserClubID();
        short club = league.ClubID.Contains(own) ? own : league.GetClubAtPos(0);
        var look = Looks.Club(club);
        var places = weeks.Tables.Select(table => Array.IndexOf(table, club) + 1).ToArray();
        var title = new TextBlock
        {
            Classes = { "panelTitle", "name" },
            Text = Translation.GetText("position-by-week", ("Club", look.Name)),
            Margin = new Thickness(16, 14, 16, 8),
            [DockPanel.DockProperty] = Dock.Top,
        };
        Control content =
            places.Length > 0
                ? new PlacesGraph(look.Name, places, league.NumClubs, club == own ? null : ClubPaint.Of(look).Text)
                : new TextBlock
                {
                    Classes = { "t2", "wrap" },
                    Text = Translation.GetText("season-not-begun"),
                    Margin = new Thickness(16),
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Center,
                };
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { title, content } },
            [Grid.RowProperty] = 1,
        };
    }
}
