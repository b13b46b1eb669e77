namespace Zor.World;

/// <remarks>The user's players at other clubs.</remarks>
public sealed partial class TrainingManager
{
    /// <summary>The ratings of players at the time when they went out on loan.</summary>
    public List<LoanReport> LoanReports { get; set; } = [];

    /// <summary>
    /// The players who spent the whole last month on loan and did not play a minute, although their clubs had matches. It is asked on the
    /// first day of a month, before the figures of the last one are closed.
    /// </summary>
    public List<int> IdleOnLoan
    {
        get
        {
            int club = Game.GetCurrentUserClubID();
            var start = Game.GetInstance().CurrentDate.AddMonths(-1);
            var moved = TransfersController.GetInstance().HistoryManager.HistorySince(start).Select(move => move.PlayerId).ToHashSet();
            return LoanReports
                .Select(report => Game.playerData(report.PlayerID))
                .Where(player =>
                    player.IsOnLoan
                    && player.ParentClubId == club
                    && !moved.Contains(player.Id)
                    && !(player.HasCareerStats && player.CareerStats.LatestMonthStats.TotalStats.GetStat(StatType.MinutesPlayed) > 0)
                    && player
                        .ClubData!.GetPlayedFixturesSince(start)
                        .Exists(match => GameTimeConcernsCalculator.IsCompetitiveMatch(match.Fixture!.competitiontype))
                )
                .Select(player => player.Id)
                .ToList();
        }
    }

    /// <summary>Notes the rating of a player who goes out on loan, once for each loan.</summary>
    public void StartLoanReport(int playerId)
    {
        if (LoanReports.Exists(report => report.PlayerID == playerId))
            return;
        double rating = Game.playerData(playerId).GetRatingPrecise(Game.GetInstance().CurrentDate, false);
        LoanReports.Add(new LoanReport { PlayerID = playerId, StartRating = rating });
    }

    public void RemoveLoanReport(int playerId)
    {
        if (LoanReports.FindIndex(report => report.PlayerID == playerId) is >= 0 and var at)
            LoanReports.RemoveAt(at);
    }

    /// <summary>Removes players who have been sold meanwhile or have no club. Those who are back can still be read about.</summary>
    public void RemoveOldLoanReports()
    {
        int club = Game.GetCurrentUserClubID();
        LoanReports.RemoveAll(report => Game.playerData(report.PlayerID).ParentClubId != club);
    }

    /// <summary>Removes the players who came back last month, before the next report is sent.</summary>
    public void RemoveReturnedPlayers() => LoanReports.RemoveAll(report => !Game.playerData(report.PlayerID).IsOnLoan);
}
