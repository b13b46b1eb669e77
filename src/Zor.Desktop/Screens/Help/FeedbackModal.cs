using System.Text.Json.Nodes;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Takes what the user thinks of the game, and sends it to the account's server.</summary>
public static class FeedbackModal
{
    private const int LeastLetters = 5;

    // A press beside the dialog does not close it, because the user would lose what he has written.
    private static readonly ModalRow Row = new("Modals/PlainModal", "leave-feedback")
    {
        Name = "FeedbackModal",
        ClosesByPressBeside = false,
    };

    /// <summary>The question, and where the answer will lie.</summary>
    /// <param name="kept">The folder that the dialog names as the place of the user's data.</param>
    public static string Words(string kept) =>
        Translation.GetText("feedback-text", ("File", Path.Combine(kept, LocalGameServer.FeedbackFile)));

    public static void Open() => Open(DataFolder.Root);

    /// <inheritdoc cref="Words"/>
    public static void Open(string kept)
    {
        Settings.SetInt(Constants.PREFS_MATCHES_SINCE_REVIEW, 0);
        var modal = ModalController.Instance.Show<Border>(Row);
        var words = new TextBox
        {
            Classes = { "area" },
            Height = 140,
            MaxLength = 4000,
        }.Id("InputField");
        AutomationProperties.SetName(words, Translation.GetText("leave-feedback"));
        words.AddHandler(
            InputElement.TextInputEvent,
            (_, e) => e.Handled = e.Text?.Any(letter => letter.CheckForEmoji() == '\0') == true,
            RoutingStrategies.Tunnel
        );
        var send = Pose.Button(Translation.GetText("send"), Send, "primary").Id("SubmitBtn");
        send.HorizontalAlignment = HorizontalAlignment.Right;
        modal.Node<Panel>("BottomPanel").Children.Add(Pose.Column(16, Pose.Text(Words(kept), "t2", "wrap"), words, send));
        words.Focus();

        void Send()
        {
            string text = words.Text ?? "";
            if (text.Length < LeastLetters)
                Helpers.ShowToast(Translation.GetText("desk-more-words", ("Number", $"{LeastLetters}")));
            else
                AjaxRequest.PostAsync(new JsonObject { ["message"] = text }, Answer, AjaxRequest.DataTitles.sendFeedBack);
        }

        static void Answer(JsonObject answer)
        {
            if (answer["success"]?.GetValue<bool>() != true)
            {
                Helpers.ShowToast(Translation.GetText("error-server"), ToastKind.Bad);
                return;
            }
            ModalController.Instance.CloseAllModals();
            Helpers.ShowToast(Translation.GetText("feedback-thank"), ToastKind.Good);
        }
    }
}
