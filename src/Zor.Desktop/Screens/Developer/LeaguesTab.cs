using System.Globalization;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The clubs of a league side by side: how strong they are, what is expected of them, and how their squads have changed.</summary>
public sealed class LeaguesTab : DeveloperTab
{
    public override string Name => "Leagues";

    public override Control Draw()
    {
        var leagues = Game.g_LeagueData.Values.Where(league => league.ClubIDs.Count > 0).ToList();
        int own = Math.Max(0, leagues.FindIndex(league => league.ClubIDs.Contains(World.Game.GetCurrentUserClubID())));
        var shown = new Panel { Margin = new Avalonia.Thickness(0, 12, 0, 0) };
        var choice = Choice("League", leagues.Select(league => league.Name), own, at => Hub.Look(() => Show(leagues[at])));
        var week = Pose.Text(WeekOfMarket(TransfersController.GetInstance().TransferTransactions), "t2");
        week.VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center;
        var head = Line(choice, week);
        DockPanel.SetDock(head, Dock.Top);
        Show(leagues[own]);
        return new DockPanel { Children = { head, shown } };

        void Show(LeagueData league)
        {
            shown.Children.Clear();
            var fees = Pose.Text(Fees(league), "t2");
            fees.Margin = new Avalonia.Thickness(0, 0, 0, 12);
            DockPanel.SetDock(fees, Dock.Top);
            shown.Children.Add(new DockPanel { Children = { fees, Clubs(league) } });
        }
    }

    private static DataSheet Clubs(LeagueData league)
    {
        var cup = Association.GetAllCups(league.AssociationID).FirstOrDefault();
        return new DataSheet(
            ("Club", 0),
            ("Rating", 60),
            ("Place", 50),
            ("Expected", 70),
            ("Cup", 40),
            ("Strength", 70),
            ("Profit", 50),
            ("Budget", 70),
            ("In, out", 70),
            ("Lent", 60),
            ("Retired", 60),
            ("Fees", 80),
            ("Signed G D M F", 120)
        )
        {
            Rows =
            [
                .. league.Clubs.Select(club =>
                    (string[])
                        [
                            club.Name,
                            club.AverageRatingPrecise.ToString("0.0", CultureInfo.InvariantCulture),
                            $"{club.PredictedLeaguePos}",
                            $"{club.PredictedLeaguePosition + 1}",
                            cup == null ? "" : $"{club.GetExpectedCupPosition(cup)}",
                            $"{club.ClubDifficulty(club.LeagueID)}",
                            $"{club.GetFinancialDifficulty()}",
                            Money(club.TransferBudget),
                            .. Activity(club.squadActivityController.CurrentWindow),
                            string.Join(
                                ' ',
                                club.transferTransactionsManager.TotalTransactions.TransactionsIn.Items.Select(line => line.Count)
                            ),
                        ]
                ),
            ],
        };
    }

    private static string WeekOfMarket(TransferTransactions week) =>
        $"This week everywhere: {week.Sold} sold for {Money(week.Value)} ({week.AssociationCount} abroad), "
        + $"{week.LoanedOut} lent, {week.FreeAgentSigned} free agents signed, {week.Respawn} newcomers";

    /// <summary>What clubs have received and paid for players since their season began: in the league, in its country and everywhere.</summary>
    private static string Fees(LeagueData league)
    {
        var all = Game.g_LeagueData.Values;
        return "This season: "
            + string.Join(
                "; ",
                Sum(league.Name, [league]),
                Sum(CountryData.GetName(league.AssociationID), all.Where(other => other.AssociationID == league.AssociationID)),
                Sum("everywhere", all)
            );

        static string Sum(string name, IEnumerable<LeagueData> leagues) =>
            $"{name} {Money(leagues.Sum(one => one.CurrentTransferWindowIncome()))} received, "
            + $"{Money(leagues.Sum(one => one.CurrentTransferWindowExpenditure()))} paid";
    }

    private static string Money(double value) => MonetaryHelpers.GetValueText(value, false);

    private static string[] Activity(SquadActivityRoleData now) =>
        [
            $"{now.PlayersBought.Count + now.OutOfContractIn.Count}, {now.PlayersSold.Count + now.OutOfContractOut.Count}",
            $"{now.LoanedIn.Count}, {now.LoanedOut.Count}",
            $"{now.Retired.Count}",
            Money((double)now.Income - now.Expenditure),
        ];
}
