namespace Zor.World;

/// <remarks>The user's players at other clubs.</remarks>
public sealed partial class TrainingManager
{
    /// <summary>What they were when they left.</summary>
    public List<LoanReport> LoanReports { get; set; } = [];

    /// <summary>One for each player, from the day on which he left.</summary>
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

    /// <summary>Who has been sold meanwhile, or has nobody any more, is not the user's matter.</summary>
    public void RemoveOldLoanReports()
    {
        int club = Game.GetCurrentUserClubID();
        LoanReports.RemoveAll(report =>
            Game.playerData(report.PlayerID) is var player && (!player.HasClub || player.ClubIDLoanParent != club)
        );
    }
}
