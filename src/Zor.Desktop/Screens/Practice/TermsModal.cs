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
        var answers = Poster.Buttons(
            (Translation.GetText("targeted-adverts-non-relevant"), "decline", () => AttemptToSendAcceptedDetails(false)),
            (Translation.GetText("targeted-adverts-agree-button"), "Confirm", () => AttemptToSendAcceptedDetails(true))
        );
        // The handbook closes upon the question, which still wants its answer.
        answers.Children.Insert(0, Link("targeted-adverts-view-privacypolicy", "Privacy", "viewPolicy"));
        answers.Children.Insert(1, Link("terms-of-use", "Terms", "viewTerms"));
        var modal = Poster.Open(
            Row,
            Translation.GetText("targeted-adverts-personalise-heading"),
            Translation.GetText("targeted-adverts-personalise-text"),
            HouseAdverts.PictureOf("training"),
            answers
        );
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
    }

    private static Button Link(TextKey title, string id, string choice) =>
        Pose.Button(
                Translation.GetText(title),
                () =>
                {
                    AnalyticsController.LogEvent("onboardingAdPersonalisation", ("choice", choice));
                    ManagerHandbookModal.Open(Handbook.About);
                },
                "quiet"
            )
            .Id(id);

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
