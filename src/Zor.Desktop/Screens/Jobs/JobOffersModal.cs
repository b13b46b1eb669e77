namespace Zor.Desktop;

/// <summary>Clubs that want the user although he has a job. Closing it turns them down.</summary>
public class JobOffersModal : JobModal
{
    private static readonly ModalRow Row = new("Modals/JobOffersModal", "msg-job-vacancies-title") { ClosesByPressBeside = false };

    /// <summary>Nothing opens when there are not enough of them.</summary>
    public static void Open()
    {
        if (JobApplicationManager.DrawOffers() is { Count: > 0 } clubs)
            ModalController.Instance.Show<JobOffersModal>(Row).Fill(Translation.GetText("msg-job-vacancies-text"), clubs);
    }
}
