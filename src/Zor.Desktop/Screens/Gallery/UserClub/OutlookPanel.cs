using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>How the season should end for the club's money.</summary>
public sealed class OutlookPanel : Border
{
    public OutlookPanel(ManagedSeason season)
    {
        Classes.Add("panel");
        Classes.Add("padded");
        var (report, user) = (season.Report, season.User);
        var whole = report.FullSeasonBalanceSheet[0];
        double profit = whole.TotalIncome - whole.TotalOutgoings;
        Child = Pose.Column(
            4,
            Pose.Text($"Season {report.SeasonHeader}", "panelTitle"),
            new TitleValueList
            {
                RowHeight = 36,
                Facts =
                [
                    new("Profit in a usual season", Money(profit), profit < 0 ? Paint.Neg : Paint.Pos),
                    new("Prize for this place", Money(report.PrizeMoneyDetail.LeagueBox.CurrentPrize)),
                    new("Prize for the champions", Money(report.PrizeMoneyDetail.LeagueBox.WinPrize)),
                    new("Ticket", MonetaryHelpers.GetLongValueText(user.TicketPrice, true)),
                    new("Usual crowd", $"{user.Attendance.ToString("N0", AppState.Culture)} of {Club.GetStadiumSize(season.Club.ID).ToString("N0", AppState.Culture)}"),
                ],
            });
    }

    private static string Money(double amount) => MonetaryHelpers.GetValueText(amount, true);
}
