namespace Zor.Desktop;

/// <summary>Clubs without a manager, and those that offer the user a job.</summary>
public sealed class JobsGalleryPage() : CareerPage("Jobs", Constants.BOARD_SCREEN, 218)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("offers", ShowOffers),
            new("sacked", SackedModal.Open),
            new("out of work", () => LoseJob(Constants.CLUB_OVERVIEW_SCREEN)),
            new("shut", () => LoseJob(Constants.TRAINING_DRILLS_SCREEN)),
        ];

    protected override object? Subject => BoardPage.JobOffers;

    private static void ShowOffers()
    {
        Game.GetInstance().jobApplicationManager.OpenOffers = JobApplicationManager.DrawOffers();
        JobOffersModal.Open();
    }

    /// <summary>Draws a page for a user who has lost his job, and gives it back at once for the next page.</summary>
    private static void LoseJob(int page)
    {
        Game.LastUserClub!.sacked = true;
        UI.GetInstance().ChangeScreen(page, forceRedraw: true);
        Game.LastUserClub!.sacked = false;
    }
}
