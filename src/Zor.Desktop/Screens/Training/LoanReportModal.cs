using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The user's players at other clubs: how they have changed since they left, and what they have done this season.</summary>
public class LoanReportModal : Border
{
    private static readonly ModalRow Row = new("Modals/LoanReportModal", "loan-report");

    public static void Open() => ModalController.Instance.Show<LoanReportModal>(Row).Populate();

    private void Populate()
    {
        var game = Game.GetInstance();
        game.g_trainingManager.RemoveOldLoanReports();
        Dictionary<int, double> changes = [];
        foreach (var report in game.g_trainingManager.LoanReports)
            changes[report.PlayerID] = Math.Round(
                Game.playerData(report.PlayerID).GetRatingPrecise(game.CurrentDate, false) - report.StartRating,
                2
            );
        var change = Columns.Of<PlayerView, TextBlock>(
            "RatingChange",
            "loan-report-rating-change",
            52,
            (cell, player) => Show(cell, changes[player.Id]),
            0,
            player => changes[player.Id],
            HorizontalAlignment.Right,
            make: () => new TextBlock { TextAlignment = TextAlignment.End }
        );
        var minutes = Columns.Number<PlayerView>(
            "Minutes",
            "minutes-played",
            54,
            player => player.Season?.GetStat(StatType.MinutesPlayed) ?? 0,
            0
        );
        // Two columns would leave the clubs' names no room.
        var cards = Columns.Of<PlayerView, TextBlock>(
            "Cards",
            "cards-yellow-red",
            56,
            (cell, player) => cell.Text = $"{Cards(player).Yellow} / {Cards(player).Red}",
            0,
            player => Cards(player),
            HorizontalAlignment.Right,
            make: () => new TextBlock { TextAlignment = TextAlignment.End }
        );
        var table = new PlayerTable([
            PlayerColumns.Face,
            PlayerColumns.Name with
            {
                Width = 162,
            },
            PlayerColumns.Club with
            {
                Width = 172,
                Priority = 0,
            },
            PlayerColumns.Age.Ranked(0),
            PlayerColumns.Rating,
            change,
            PlayerColumns.Played with
            {
                Width = 52,
            },
            Narrow(PlayerColumns.Goals),
            Narrow(PlayerColumns.Assists) with
            {
                Width = 56,
            },
            Narrow(PlayerColumns.Best),
            minutes,
            Narrow(PlayerColumns.Average) with
            {
                Width = 58,
            },
            cards,
        ])
        {
            Items = [.. changes.Keys.Select(id => ViewOf(Game.playerData(id)))],
        };
        table.OnRowPress<PlayerView>(player =>
        {
            ModalController.Instance.CloseModal();
            UI.Current?.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id, forceRedraw: true);
        });
        this.Node<Panel>("BottomPanel").Children.Add(new Border { Classes = { "panel" }, Child = table });
    }

    private static (int Red, int Yellow) Cards(PlayerView player) =>
        ((int)(player.Season?.GetStat(StatType.Reds) ?? 0), (int)(player.Season?.GetStat(StatType.Yellows) ?? 0));

    private static Column<PlayerView> Narrow(Column<PlayerView> column) => column with { Width = 44, Priority = 0 };

    /// <summary>A player with his figures for the whole season, at all of his clubs.</summary>
    private static PlayerView ViewOf(PlayerData player)
    {
        var season = player.HasCareerStats ? player.CareerStats.CurrentSeasonStats : new StatContainer();
        return PlayerViews.Of(player) with
        {
            Season = season,
            Average = season.TotalAppearances > 0 ? season.GetAveragePerformance(0) : null,
            Tags = PlayerTags.Absence(player),
        };
    }

    private static void Show(TextBlock cell, double change)
    {
        cell.Text = change == 0 ? Columns.Missing : Cultures.Signed(change, "0.##");
        cell.Foreground =
            change > 0 ? Paint.Pos
            : change < 0 ? Paint.Neg
            : Paint.T3;
    }
}
