using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Asks the user once whether adverts may show his own club. He can change the answer in the settings.</summary>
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
        // These links open the handbook over the dialog, which stays open until the user has answered.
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
        // If the answer cannot be saved, the user is asked again later.
        if (CustomerDataController.SaveUserManagerProfile())
            Settings.SetString(Answer, accepted ? "1" : "0");
    }
}
