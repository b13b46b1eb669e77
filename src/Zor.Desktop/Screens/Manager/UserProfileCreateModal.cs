using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>Asks the user for his name.</summary>
public class UserProfileCreateModal : Border
{
    private const int ShortestName = 3;

    private static readonly ModalRow Row = new("Modals/UsernameModal", "enter-manager-details");

    private Action named = () => { };

    private string TypedName => Helpers.TidyName(this.Node<TextBox>("BottomPanel/UsernameInputField").Text ?? "");

    /// <param name="startGame">Whether the user starts his first career, so that his profile is created with the name.</param>
    /// <param name="named">Called when the name has been saved.</param>
    public static void Open(bool startGame, Action named)
    {
        var modal = ModalController.Instance.Show<UserProfileCreateModal>(Row);
        modal.named = named;
        if (!startGame)
            modal.Node<TextBlock>("TopPanel/Text").Text = Translation.GetText("change-name");
        var panel = modal.Node("BottomPanel");
        panel.Node<TextBlock>("WelcomeMsg").Text = Translation.GetText("welcome-message");
        panel.Node("WelcomeMsg").IsVisible = startGame;
        var field = panel.Node<TextBox>("UsernameInputField");
        field.PlaceholderText = Translation.GetText("enter-valid-name", ("3", "3"));
        field.Text = UserManagerProfileController.GetUserManagerProfileCurrent().ManagerName;
        field.KeyDown += (_, e) =>
        {
            if (e.Key != Key.Enter)
                return;
            e.Handled = true;
            modal.Confirm(startGame);
        };
        field.TextChanged += (_, _) => field.Text = field.Text?.Replace("?", "", StringComparison.Ordinal);
        var confirm = panel.Node<Button>("ConfirmBtn");
        confirm.Content = Translation.GetText("confirm");
        confirm.OnPress(() => modal.Confirm(startGame));
        field.Focus();
        field.SelectAll();
    }

    public static bool IsNameAllowed(string name) =>
        Helpers.LengthOfName(name) >= ShortestName && Helpers.IsReadableName(name) && Helpers.StringInputIsValid(name);

    private void Confirm(bool startGame)
    {
        if (!IsNameAllowed(TypedName))
        {
            ToastController.Instance.ShowToast(Translation.GetText("name-not-allowed"), ToastKind.Bad);
            return;
        }
        var profile = UserManagerProfileController.GetUserManagerProfileCurrent();
        UserManagerProfileController.SetNewUserProfile(
            TypedName,
            startGame ? ManagerType.Unselected : profile.BaseManagerType,
            profile.IsOver18
        );
        if (!startGame)
            Helpers.ShowToast(Translation.GetText("name-changed", ("Name", TypedName)), ToastKind.Good);
        ModalController.Instance.CloseModal();
        named();
    }
}
