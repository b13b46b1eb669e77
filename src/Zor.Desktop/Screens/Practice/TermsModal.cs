using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Asks once whether adverts may speak of the user's own club. The settings can change the answer.</summary>
public static class TermsModal
{
    private const string Answer = "hasacceptedtargetedadsnew";

    private static readonly ModalRow Row = new("Modals/PlainModal")
    {
        Name = "TermsModal",
        ClosesByPressBeside = false,
        ClosesByEscape = false,
    };

    public static bool IsAccepted => Settings.GetString(Answer) == "1";

    public static void LaunchIfRequired()
    {
        if (OnlineServices.Adverts == null || Settings.GetString(Answer) != "" || ModalController.Instance.IsModalDisplayed)
            return;
        AnalyticsController.LogEvent("visitAdPersonalisation");
        var modal = Poster.Open(
            Row,
            Translation.GetText("targeted-adverts-personalise-heading"),
            Translation.GetText("targeted-adverts-personalise-text"),
            HouseAdverts.PictureOf("training"),
            Poster.Buttons(
                (Translation.GetText("about-terms"), "Terms", ShowTerms),
                (Translation.GetText("targeted-adverts-non-relevant"), "decline", () => AttemptToSendAcceptedDetails(false)),
                (Translation.GetText("targeted-adverts-agree-button"), "Confirm", () => AttemptToSendAcceptedDetails(true))
            )
        );
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
    }

    /// <summary>Whoever has read them is asked again when he comes back to this page.</summary>
    private static void ShowTerms()
    {
        AnalyticsController.LogEvent("onboardingAdPersonalisation", ("choice", "viewTerms"));
        ManagerHandbookModal.Open(Handbook.About);
    }

    private static void AttemptToSendAcceptedDetails(bool accepted)
    {
        AnalyticsController.LogEvent("onboardingAdPersonalisation", ("choice", accepted ? "agree" : "disagree"));
        SubmitTargetedAdsAccepted(accepted);
    }

    public static void SubmitTargetedAdsAccepted(bool accepted)
    {
        Settings.SetString(Answer, accepted ? "1" : "0");
        CustomerDataController.CustomerDataHolder.Userdata.HasAcceptedTargetedAds = accepted;
        CustomerDataController.SaveUserManagerProfile();
    }
}
