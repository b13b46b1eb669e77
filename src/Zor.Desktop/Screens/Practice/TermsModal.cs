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
        if (OnlineServices.Adverts == null || Settings.GetString(Answer) != "" || !ModalController.IsWindowFree)
            return;
        AnalyticsController.LogEvent("visitAdPersonalisation");
        // Whoever looks at them comes back to the question.
        var terms = Pose.Button(Translation.GetText("about-terms"), ShowTerms, "quiet").Id("Terms");
        var answers = Poster.Buttons(
            (Translation.GetText("targeted-adverts-non-relevant"), "decline", () => AttemptToSendAcceptedDetails(false)),
            (Translation.GetText("targeted-adverts-agree-button"), "Confirm", () => AttemptToSendAcceptedDetails(true))
        );
        answers.Children.Insert(0, terms);
        var modal = Poster.Open(
            Row,
            Translation.GetText("targeted-adverts-personalise-heading"),
            Translation.GetText("targeted-adverts-personalise-text"),
            HouseAdverts.PictureOf("training"),
            answers
        );
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
    }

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
        CustomerDataController.CustomerDataHolder.Userdata.HasAcceptedTargetedAds = accepted;
        // An answer that could not be kept is asked for again.
        if (CustomerDataController.SaveUserManagerProfile())
            Settings.SetString(Answer, accepted ? "1" : "0");
    }
}
