using System.Text.Json;
using System.Text.Json.Nodes;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Platform.Storage;
using Avalonia.Threading;
using static Zor.World.AjaxRequest;

namespace Zor.Desktop;

/// <summary>
/// The help page: a conversation with the support desk, the handbook, and a way to open a career that was sent back as a repaired file.
/// </summary>
public sealed class HelpController : Border
{
    private const int SUPPORT_FORM_MIN_CHARS = 25,
        SUPPORT_TICKET_REPLY_MIN_CHARS = 4;

    private const double ConversationHeight = 340,
        WidthOfBubble = 520;

    private static readonly ModalRow Row = new("Modals/HelpModal", "help");

    private TicketData? ticket;

    private Panel Place => this.Node<Panel>("BottomPanel");

    private bool IsOpen => ticket is { Status: not TicketData.Closed };

    public static void Open() => Ask(DataTitles.retrieveSupportTickets, [], Show);

    public static void Show(TicketData? ticket) => ModalController.Instance.Show<HelpController>(Row).Draw(ticket);

    private static void Ask(DataTitles kind, JsonObject request, Action<TicketData?> answered) =>
        PostAsync(request, reply => answered(reply["supporttickets"].Deserialize<TicketData>()), kind);

    private void Draw(TicketData? now)
    {
        ticket = now;
        var messages = Pose.Column(12);
        if (ticket == null)
            messages.Children.Add(Pose.Text(Translation.GetText("desk-welcome"), "t2", "wrap"));
        else
            messages.Children.AddRange(ticket.Comments.Select(Bubble));
        var scroll = new ScrollViewer { Height = ConversationHeight, Content = messages }.Id("Conversation");
        Place.Children.Clear();
        Place.Children.Add(Pose.Column(16, Ways(), scroll, ticket is { Status: TicketData.Closed } ? Again() : Form()));
        // Scrolls to the end later, because the conversation has no height before its layout.
        Dispatcher.UIThread.Post(scroll.ScrollToEnd, DispatcherPriority.Loaded);
    }

    private WrapPanel Ways()
    {
        var ways = new WrapPanel { Margin = new Thickness(-16, 0, 0, 0) };
        ways.Children.Add(Pose.Button(Translation.GetText("manager-handbook"), () => ManagerHandbookModal.Open(), "quiet").Id("FaqBtn"));
        ways.Children.Add(Pose.Button(Translation.GetText("report-a-bug"), BugReportModal.Show, "quiet").Id("BugReportBtn"));
        // While a career is open, its slot cannot be replaced.
        if (UI.Current == null)
            ways.Children.Add(Pose.Button(Translation.GetText("repaired-career"), ChooseRepairedSave, "quiet").Id("RepairedBtn"));
        return ways;
    }

    private Control Form()
    {
        var words = new TextBox
        {
            Classes = { "area" },
            Height = 76,
            MaxLength = 1000,
            PlaceholderText = Translation.GetText(IsOpen ? "desk-reply" : "support-canwehelp"),
        }.Id("InputField");
        int least = IsOpen ? SUPPORT_TICKET_REPLY_MIN_CHARS : SUPPORT_FORM_MIN_CHARS;
        var send = Pose.Button(Translation.GetText("send"), Send, "primary").Id("SendButton");
        ToolTip.SetShowOnDisabled(send, true);
        words.TextChanged += (_, _) => Check();
        Check();
        var buttons = Pose.Row(8, send);
        buttons.HorizontalAlignment = HorizontalAlignment.Right;
        if (IsOpen)
            buttons.Children.Insert(
                0,
                Pose.Button(Translation.GetText("desk-done"), () => Ask(DataTitles.sendSupportTicketReply, [], Draw), "quiet").Id("DoneBtn")
            );
        words.AttachedToVisualTree += (_, _) => words.Focus();
        return Pose.Column(12, words, buttons);

        void Check()
        {
            send.IsEnabled = (words.Text ?? "").Trim().Length >= least;
            ToolTip.SetTip(send, send.IsEnabled ? null : Translation.GetText("desk-more-words", ("Number", $"{least}")));
        }

        void Send() =>
            Ask(
                IsOpen ? DataTitles.sendSupportTicketReply : DataTitles.sendSupportTicket,
                new JsonObject { ["message"] = words.Text!.Trim() },
                Draw
            );
    }

    private Button Again()
    {
        var button = Pose.Button(Translation.GetText("desk-ask-again"), () => Draw(null), "primary").Id("NewQuestion");
        button.HorizontalAlignment = HorizontalAlignment.Right;
        return button;
    }

    private static Border Bubble(SupportMessage message)
    {
        string who = message.UserComment ? ManagerList.GetName(ManagerController.UserManagerID) : Translation.GetText("desk");
        var written = CustomerDataController.ToDateTime(message.CommentDate).ToLocalTime();
        string when = TimeDateHelpers.Write(written, "d MMM yyyy") + " " + TimeDateHelpers.FormatTimeOnly(written);
        Control words = message.UserComment ? Pose.Text(message.Comment, "wrap") : new RichText { Text = message.Comment };
        return new Border
        {
            Classes = { "raise" },
            Padding = new Thickness(16, 12),
            MaxWidth = WidthOfBubble,
            HorizontalAlignment = message.UserComment ? HorizontalAlignment.Right : HorizontalAlignment.Left,
            Child = Pose.Column(4, Pose.Text($"{who}  {when}".Trim(), "small", "t3"), words),
        };
    }

    private async void ChooseRepairedSave()
    {
        var files = await TopLevel.GetTopLevel(this)!.StorageProvider.OpenFilePickerAsync(new FilePickerOpenOptions());
        if (files is [var file, ..] && file.TryGetLocalPath() is { } path)
            InstallRepairedSave(path);
    }

    /// <summary>Asks for a slot, and confirms when a career there would be replaced.</summary>
    public static void InstallRepairedSave(string path)
    {
        var (career, fault) = Save.Examine(path);
        if (career == null || fault != null)
        {
            Helpers.ShowToast(fault is { } known ? SaveLoadScreen.Tell(known) : Translation.GetText("save-damaged"), ToastKind.Bad);
            return;
        }
        SaveLoadScreen.ShowNew(
            slot =>
            {
                if (Save.PutIntoSlot(path, slot))
                    Helpers.ShowToast(Translation.GetText("repaired-career-in", ("Club", career.Name)), ToastKind.Good);
                else
                    Helpers.ShowToast(Translation.GetText("msg-save-failed"), ToastKind.Bad);
                ModalController.Instance.CloseAllModals();
                (Stage.Current?.Page.Shown as LandingPage)?.DrawStartScreen();
            },
            career.CreateAClubSave
        );
    }
}
