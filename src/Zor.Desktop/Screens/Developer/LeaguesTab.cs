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
        DockPanel.SetDock(choice, Dock.Top);
        Show(leagues[own]);
        return new DockPanel { Children = { choice, shown } };

        void Show(LeagueData league)
        {
            shown.Children.Clear();
            shown.Children.Add(Clubs(league));
        }
    }

    private static DataSheet Clubs(LeagueData league)
    {
        var cup = Association.GetAllCups(league.AssociationID).FirstOrDefault();
        return new DataSheet(
            ("Club", 0),
            ("Rating", 70),
            ("Place", 60),
            ("Expected", 80),
            ("In the cup", 90),
            ("Strength", 80),
            ("Profit", 60),
            ("Budget", 110),
            ("Bought", 70),
            ("Sold", 60),
            ("Lent, out", 90),
            ("Retired, new", 110),
            ("Fees", 110)
        )
        {
            Rows =
            [
                .. league.Clubs.Select(club =>
                    new[]
                    {
                        club.Name,
                        club.AverageRatingPrecise.ToString("0.0", CultureInfo.InvariantCulture),
                        $"{club.PredictedLeaguePos}",
                        $"{club.PredictedLeaguePosition + 1}",
                        cup == null ? "" : $"{club.GetExpectedCupPosition(cup)}",
                        $"{club.ClubDifficulty(club.LeagueID)}",
                        $"{club.GetFinancialDifficulty()}",
                        MonetaryHelpers.GetLongValueText(club.TransferBudget, false),
                        $"{club.squad.SquadActivity.Bought + club.squad.SquadActivity.FreeIn}",
                        $"{club.squad.SquadActivity.Sold + club.squad.SquadActivity.FreeOut}",
                        $"{club.squad.SquadActivity.LoanedIn}, {club.squad.SquadActivity.LoanedOut}",
                        $"{club.squad.SquadActivity.Retired}, {club.squad.SquadActivity.Respawned + club.squad.SquadActivity.Emergency}",
                        MonetaryHelpers.GetLongValueText(club.squad.SquadActivity.Income - club.squad.SquadActivity.Expend, false),
                    }
                ),
            ],
        };
    }
}
