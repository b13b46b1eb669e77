namespace Zor.Desktop;

/// <summary>Clubs that offer the user a job although he has one. Closing the dialog declines the offers.</summary>
public class JobOffersModal : JobModal
{
    private static readonly ModalRow Row = new("Modals/JobOffersModal", "msg-job-vacancies-title") { ClosesByPressBeside = false };

    /// <summary>Opens the dialog if there are enough offers.</summary>
    public static void Open()
    {
        if (JobApplicationManager.DrawOffers() is { Count: > 0 } clubs)
            ModalController.Instance.Show<JobOffersModal>(Row).Fill(Translation.GetText("msg-job-vacancies-text"), clubs);
    }
}
