namespace Zor.Desktop;

/// <summary>Asks the user after some matches whether he likes the game, until he says yes, and what could be better if he does not.</summary>
public static class EnjoymentModal
{
    private const int MatchesOfFirstRun = 8,
        MatchesLater = 6;

    private static readonly ModalRow Row = new("Modals/PlainModal") { Name = "EnjoyModal" };

    /// <returns>Whether the question was asked.</returns>
    public static bool LaunchIfRequired()
    {
        int least = Settings.GetInt(Constants.PREFS_SESSIONS) < 2 ? MatchesOfFirstRun : MatchesLater;
        if (
            UserManagerProfileController.GetUserManagerProfileCurrent().ReviewFlag
            || Settings.GetInt(Constants.PREFS_MATCHES_SINCE_REVIEW) < least
        )
            return false;
        Open();
        return true;
    }

    public static void Open()
    {
        Settings.SetInt(Constants.PREFS_MATCHES_SINCE_REVIEW, 0);
        Poster.Open(
            Row,
            Translation.GetText("enjoying-game"),
            Translation.GetText("enjoying-game-text"),
            new TrophyRecipe(TrophyKind.International, 1),
            Poster.Buttons(
                (Translation.GetText("not-now"), "DontShow", () => { }),
                (Translation.GetText("not-quite"), "No", Improve),
                (Translation.GetText("yes"), "Yes", Enjoy)
            )
        );

        static void Enjoy()
        {
            UserManagerProfileController.SetFlagOnProfile();
            Helpers.ShowToast(Translation.GetText("enjoying-thanks"), ToastKind.Good);
        }
    }

    /// <summary>Invites the user to write down what could be better.</summary>
    private static void Improve() =>
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText("leave-feedback"),
            FeedbackModal.Words(DataFolder.Root),
            () =>
            {
                ModalController.Instance.CloseModal();
                FeedbackModal.Open();
            },
            Translation.GetText("leave-feedback")
        );
}
