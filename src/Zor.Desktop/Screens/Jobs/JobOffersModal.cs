using Avalonia;

namespace Zor.Desktop;

/// <summary>Clubs that offer the user a job although he has one. Closing the dialog declines the offers.</summary>
public class JobOffersModal : JobModal
{
    private static readonly ModalRow Row = new("Modals/JobOffersModal", "msg-job-vacancies-title") { ClosesByPressBeside = false };

    private readonly JobApplicationManager jobs = Game.GetInstance().jobApplicationManager;

    public static void Open()
    {
        var modal = ModalController.Instance.Show<JobOffersModal>(Row);
        modal.Fill(Translation.GetText("msg-job-vacancies-text"), modal.jobs.OpenOffers);
    }

    /// <summary>When the game is closed over the dialog, the career has been saved before, so the offers stand when it opens again.</summary>
    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        jobs.OpenOffers.Clear();
    }
}
