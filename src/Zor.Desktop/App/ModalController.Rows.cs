using Avalonia.Controls;
using Avalonia.Controls.ApplicationLifetimes;

namespace Zor.Desktop;

public sealed partial class ModalController
{
    private static readonly ModalRow Question = new("Modals/ConfirmModal"),
        Tutorial = new("Modals/TutorialHolderPanel") { ClosesByPressBeside = false },
        Fault = new("Modals/AutomatedErrorModal", "error"),
        Grid = new("Modals/GenericGridModal");

    /// <summary>Asks before something is done.</summary>
    /// <param name="btnText">What the button says; an empty text gives the usual word.</param>
    /// <param name="isDanger">Whether something ends or is lost. The button is red then.</param>
    public ConfirmModal ShowConfirmModal(
        string title,
        string message,
        Action confirmOnclick,
        string btnText = "",
        bool hideCloseModalButtons = false,
        bool isDanger = false
    )
    {
        var modal = (ConfirmModal)DisplayModal(Question, title);
        modal.Populate(message, confirmOnclick, btnText, hideCloseModalButtons, isDanger);
        return modal;
    }

    /// <summary>Asks whether to leave the game.</summary>
    public ConfirmModal ConfirmCloseApp()
    {
        var design = CreateClubScreen.AtStake;
        bool isFounding = design is { IsNew: true };
        TextKey title = design switch
        {
            null => "exit",
            { IsNew: true } => "create-club-leave",
            _ => "option-edit-club",
        };
        var question = ShowConfirmModal(
            Translation.GetText(title),
            isFounding ? Translation.GetText("create-club-leave-text")
                : UI.Current == null ? Translation.GetText("are-you-sure")
                : $"{Translation.GetText(UI.IsInMatch ? "match-is-lost" : "unsaved-is-lost")}\n\n{Translation.GetText("are-you-sure")}",
            Close,
            Translation.GetText("exit"),
            isDanger: UI.Current != null || isFounding
        );
        question.OfferSave(Close);
        return question;

        static void Close() => (Avalonia.Application.Current?.ApplicationLifetime as IControlledApplicationLifetime)?.Shutdown();
    }

    public TutorialHolderPanel ShowTutorialModal(IReadOnlyList<TutorialStep> data, string title, bool overAnotherModal)
    {
        if (!overAnotherModal)
            CloseAllModals();
        var modal = Show<TutorialHolderPanel>(Tutorial);
        modal.Initialise(data, title);
        return modal;
    }

    /// <summary>Says that something went wrong and offers to report it with a comment.</summary>
    /// <param name="fault">The text of the error, for a report to the developers.</param>
    public Control ShowAutomatedErrorModal(Action<string> confirm, Action cancel, string fault = "")
    {
        var modal = Show(Fault);
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
        var panel = modal.Node("BottomPanel");
        panel.Node<RichText>("ModalText").Text = Translation.GetText("error-msg");
        var words = panel.Node<TextBlock>("Fault");
        words.Text = fault;
        words.IsVisible = fault != "";
        var comment = panel.Node<TextBox>("ErrorDescription");
        comment.PlaceholderText = Translation.GetText("enter-text");
        panel.Node<TextBlock>("ConfirmBtn/Text").Text = Caption.Of(Translation.GetText("error-add-words"));
        panel.Node<TextBlock>("CancelBtn/Text").Text = Caption.Of(Translation.GetText("error-go-on"));
        panel.Node<Button>("ConfirmBtn").OnPress(() => confirm(comment.Text ?? ""));
        panel.Node<Button>("CancelBtn").OnPress(cancel);
        var report = panel.Node<Button>("ReportBtn");
        report.Content = Translation.GetText("error-whole-report");
        report.OnPress(() =>
        {
            cancel();
            BugReportModal.Show(comment.Text ?? "", fault);
        });
        OfferGoodSave(panel.Node<Button>("BackBtn"));
        comment.Focus();
        return modal;
    }

    /// <summary>Offers to return to the save from before the error. The button is hidden where there is none.</summary>
    private static void OfferGoodSave(Button back)
    {
        var save = UI.Current == null ? null : Save.GoodSave;
        back.IsVisible = save != null;
        if (save == null)
            return;
        back.Content = Translation.GetText("back-to-good-save", ("Date", TimeDateHelpers.FullDate(save.GameDate)));
        back.OnPress(() =>
        {
            // Only a save that is later than the copy is lost by it. One without a date is damaged already.
            if (
                Save.LoadMetaData(Save.CurrentSlot) is { } last
                && last.GameDate != default
                && (last.GameDate, last.SaveDate) != (save.GameDate, save.SaveDate)
            )
                Instance.ShowConfirmModal(
                    Translation.GetText("back-to-copy", ("Date", TimeDateHelpers.FullDate(save.GameDate))),
                    Translation.GetText("back-to-good-save-sure", ("Date", TimeDateHelpers.FullDate(last.GameDate))),
                    GoBackToGoodSave,
                    Translation.GetText("confirm"),
                    isDanger: true
                );
            else
                GoBackToGoodSave();
        });
    }

    private static void GoBackToGoodSave() =>
        UI.Current?.WhenFree(() =>
        {
            if (Save.GoBackToGoodSave())
                SavedCareer.Open(Save.CurrentSlot, Save.ForgetGoodSave);
            else
                ToastController.Instance.ShowToast(Translation.GetText("msg-save-failed"), ToastKind.Bad);
        });

    /// <summary>An empty dialog with a grid that the caller fills with choices.</summary>
    public Control ShowCustomDropdownGridModal(string title) => DisplayModal(Grid, title);
}
