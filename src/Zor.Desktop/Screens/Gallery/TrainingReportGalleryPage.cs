namespace Zor.Desktop;

/// <summary>How training improves the squad, and how players on loan develop.</summary>
public sealed class TrainingReportGalleryPage() : CareerPage("Training report", Constants.TRAINING_REPORTS_SCREEN, 241)
{
    private const int Lent = 6;

    public override IReadOnlyList<GalleryScene> Scenes => [new("loans", ShowLoans)];

    /// <summary>
    /// Shows the report on players who are out on loan. The sample career has none, so some are lent while the dialog is drawn.
    /// </summary>
    private static void ShowLoans()
    {
        var club = Game.CurrentUserClubData!;
        var clubs = club.League.ClubIDs.Where(id => id != club.ID);
        var reports = Game.GetInstance().g_trainingManager.LoanReports;
        var lent = club.squad.playerData.Where(player => !player.IsOnLoan).TakeLast(Lent).Zip(clubs).ToList();
        foreach (var ((player, borrower), at) in lent.Select((loan, at) => (loan, at)))
        {
            reports.Add(
                new LoanReport
                {
                    PlayerID = player.Id,
                    StartRating = player.GetRatingPrecise(Game.GetInstance().CurrentDate, false) - .4 * (at - 1),
                }
            );
            (player.ClubId, player.LoanParentClubId) = (borrower, club.ID);
        }
        LoanReportModal.Open();
        foreach (var (player, _) in lent)
            (player.ClubId, player.LoanParentClubId) = (club.ID, 0);
        reports.Clear();
    }
}
