using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>The general question box: a message, a button that does what was asked and one that closes the box.</summary>
public class ConfirmModal : Border
{
    private Control? buttonPanel;

    /// <param name="confirmText">What the button says; an empty text gives the usual word.</param>
    public void Populate(string message, Action confirmOnclick, string confirmText, bool hideCloseButtons)
    {
        this.Node<RichText>("BottomPanel/ModalText").Text = message;
        buttonPanel = this.Node("BottomPanel/Panel");
        PopulateConfirmButton(confirmOnclick, confirmText);
        PopulateCancelButton(hideCloseButtons);
        this.Node("TopPanel/CloseBtn").IsVisible = !hideCloseButtons;
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e.Handled || e.Key != Key.Enter || buttonPanel?.Node<Button>("ConfirmBtn") is not { IsEffectivelyEnabled: true } confirm)
            return;
        e.Handled = true;
        confirm.Press();
    }

    private void PopulateConfirmButton(Action confirmOnclick, string confirmText)
    {
        var button = buttonPanel!.Node<Button>("ConfirmBtn");
        button.Node<TextBlock>("Text").Text = confirmText == "" ? Translation.GetText("confirm") : confirmText;
        button.Click += (_, _) =>
        {
            // Closing the box, where that is wanted, is the action's business.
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
