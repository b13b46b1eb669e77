using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>A general question: a text, a button that confirms it and one that closes the dialog.</summary>
public class ConfirmModal : Border
{
    private Control? buttonPanel;

    /// <summary>The button that Enter presses.</summary>
    private Button? usual;

    /// <summary>Asks before the user leaves a page on which he has chosen something that he has not confirmed.</summary>
    public static void AskToLoseChanges(TextKey title, Action leave) =>
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText(title),
            Translation.GetText("create-club-lose-changes"),
            () =>
            {
                ModalController.Instance.CloseModal();
                leave();
            },
            Translation.GetText("leave-unsaved"),
            isDanger: true
        );

    /// <summary>Asks before the user closes the dialog in front, where that is an answer which he cannot take back.</summary>
    /// <param name="closed">Called when he has closed it.</param>
    public static void AskToClose(TextKey answer, Action? closed = null) =>
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText(answer),
            Translation.GetText("are-you-sure"),
            () =>
            {
                ModalController.Instance.CloseModal();
                ModalController.Instance.CloseModal();
                closed?.Invoke();
            },
            Translation.GetText(answer),
            isDanger: true
        );

    /// <param name="confirmText">The text of the button; when it is empty, "Confirm".</param>
    /// <param name="isDanger">Whether something is lost by this, so that the button is red.</param>
    public void Populate(string message, Action confirmOnclick, string confirmText, bool hideCloseButtons, bool isDanger = false)
    {
        this.Node<RichText>("BottomPanel/ModalText").Text = message;
        buttonPanel = this.Node("BottomPanel/Panel");
        PopulateConfirmButton(confirmOnclick, confirmText, isDanger);
        PopulateCancelButton(hideCloseButtons);
        this.Node("TopPanel/CloseBtn").IsVisible = !hideCloseButtons;
    }

    /// <summary>
    /// Adds a button that saves the career before the user leaves it, and makes it the one that Enter presses. The text then says what is
    /// lost all the same.
    /// </summary>
    /// <param name="leave">Called when the career has been saved.</param>
    public void OfferSave(Action leave)
    {
        if (!UI.CanKeepCareer)
            return;
        this.Node<RichText>("BottomPanel/ModalText").Text =
            $"{LeaveCareer.LostAllTheSame}\n\n{Translation.GetText("save-before-leaving")}".TrimStart();
        buttonPanel!.Node<TextBlock>("ConfirmBtn/Text").Text = Translation.GetText("leave-unsaved");
        Offer(
            "save",
            () =>
            {
                ModalController.Instance.CloseAllModals();
                UI.GetInstance().SaveCareer(leave);
            }
        );
    }

    /// <summary>Adds an answer by which nothing is lost, and makes it the one that Enter presses.</summary>
    public void Offer(TextKey answer, Action chosen)
    {
        buttonPanel!.Node<Button>("ConfirmBtn").Classes.Remove("primary");
        usual = buttonPanel!.Node<Button>("SaveBtn");
        usual.IsVisible = true;
        usual.Content = Translation.GetText(answer);
        usual.OnPress(chosen);
    }

    /// <summary>Says what happens if the user does not confirm, where "Cancel" would not tell him.</summary>
    public void NameCancel(string text) => buttonPanel!.Node<TextBlock>("CancelBtn/Text").Text = text;

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e.Handled || e.Key != Key.Enter || usual is not { IsEffectivelyEnabled: true } confirm)
            return;
        e.Handled = true;
        confirm.Press();
    }

    private void PopulateConfirmButton(Action confirmOnclick, string confirmText, bool isDanger)
    {
        var button = usual = buttonPanel!.Node<Button>("ConfirmBtn");
        button.Classes.Set("primary", !isDanger);
        button.Classes.Set("danger", isDanger);
        button.Node<TextBlock>("Text").Text = confirmText == "" ? Translation.GetText("confirm") : confirmText;
        button.Click += (_, _) =>
        {
            // The action itself closes the dialog if it should close.
            confirmOnclick();
            button.IsEnabled = false;
        };
    }

    private void PopulateCancelButton(bool hideCloseModalButtons)
    {
        var button = buttonPanel!.Node<Button>("CancelBtn");
        button.Node<TextBlock>("Text").Text = Translation.GetText("cancel");
        button.Click += (_, _) => ModalController.Instance.CloseModal();
        button.IsVisible = !hideCloseModalButtons;
    }
}
