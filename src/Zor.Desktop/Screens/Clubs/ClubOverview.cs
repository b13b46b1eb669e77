using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Another club at a glance: its best players, its first team in figures, and its matches around today.</summary>
public sealed class ClubOverview : Grid
{
    private const int Best = 3;

    public ClubOverview(Club club, bool compact)
    {
        ColumnDefinitions = new ColumnDefinitions(compact ? "*,270,410" : "*,440,500");
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        var team = FirstTeam(club);
        var best = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*,*"),
            ColumnSpacing = compact ? 8 : 12,
            Height = compact ? 148 : 236,
            Margin = new Thickness(compact ? 12 : 16, 0),
            [DockPanel.DockProperty] = Dock.Top,
        };
        var ranked = Ranked(team);
        foreach (var (column, player) in ranked.Take(Best).Index())
        {
            var card = Card(PlayerViews.Briefly(player), compact ? 128 : 196);
            SetColumn(card, column);
            best.Children.Add(card);
        }
        var others = new PlayerTable([
            PlayerColumns.Position,
            PlayerColumns.Face,
            PlayerColumns.Name,
            PlayerColumns.Age,
            PlayerColumns.Rating,
        ])
        {
            Items = ranked.Skip(Best).Select(PlayerViews.Briefly).ToArray(),
            IsDense = true,
        };
        others.OnRowPress<PlayerView>(player =>
            UI.GetInstance().ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id, forceRedraw: true)
        );
        var facts = new TitleValueList
        {
            RowHeight = compact ? 48 : 74,
            Margin = new Thickness(16, 0),
            Facts = Facts(club, team),
        };
        var matches = Matches(club);
        foreach (
            var (column, panel) in new[]
            {
                Pose.Listed("top-players-of-club", new DockPanel { VerticalSpacing = 4, Children = { best, others } }),
                Pose.Listed("first-team", facts),
                Pose.Listed("schedule", matches),
            }.Index()
        )
        {
            SetColumn(panel, column);
            Children.Add(panel);
        }
    }

    /// <summary>The first team without the players whom the club has lent out.</summary>
    public static List<PlayerData> FirstTeam(Club club) =>
        club.squad.playerData.FindAll(player => player.ClubIDLoanParent != club.ID && player.GetFirstTeam());

    /// <summary>Sorts players by rating; of equals, the younger comes first.</summary>
    public static List<PlayerData> Ranked(List<PlayerData> team) =>
        team.OrderByDescending(player => player.DisplayRating).ThenBy(player => player.Age).ToList();

    private static Fact[] Facts(Club club, List<PlayerData> team)
    {
        string seats = Club.GetStadiumSize(club.ID).ToString("N0", AppState.Culture),
            fans = club.FanbaseToday.ToString("N0", AppState.Culture);
        return
        [
            .. SquadFigures(team),
            new(StadiumData.GetName(Club.GetStadiumDataID(club.ID)), Translation.GetText("count-seats", ("Count", seats))),
            new(Translation.GetText("fanbase"), fans),
        ];
    }

    /// <summary>How many men a team has, how old and how good they are, and what they are worth.</summary>
    public static Fact[] SquadFigures(List<PlayerData> team)
    {
        long count = team.Count,
            value = team.Sum(player => (long)player.Value);
        return
        [
            new(Translation.GetText("squad-size"), count.ToString(AppState.Culture)),
            new(Translation.GetText("average-age"), Average(team.Sum(player => (long)player.Age))),
            new(Translation.GetText("average-rating"), Average(team.Sum(player => (long)player.DisplayRating))),
            new(Translation.GetText("average-value"), count > 0 ? MonetaryHelpers.GetValueText(value / count, true) : Columns.Missing),
            new(Translation.GetText("total-value"), count > 0 ? MonetaryHelpers.GetValueText(value, true) : Columns.Missing),
        ];

        string Average(long sum) => count > 0 ? (sum / count).ToString(AppState.Culture) : Columns.Missing;
    }

    /// <summary>A player's card that fills its place and opens his page.</summary>
    public static Button Card(PlayerView player, double faceSize)
    {
        var portrait = new PlayerPortrait
        {
            Width = double.NaN,
            Height = double.NaN,
            FaceSize = faceSize,
            VerticalAlignment = VerticalAlignment.Stretch,
        };
        portrait.Show(player);
        var button = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Content = portrait,
        };
        UI.GetInstance().LinkToPlayer(button, player.Id);
        return button;
    }

    private static ScheduleList Matches(Club club)
    {
        const int inSight = 10,
            before = 4;
        var season = club.Schedule;
        int next = season.FindIndex(day => !day.Played);
        return new ScheduleList(
            season.Skip(Math.Max(0, (next < 0 ? season.Count : next) - before)).Take(inSight).Select(day => ScheduleLine.Of(day, club.ID))
        );
    }
}
