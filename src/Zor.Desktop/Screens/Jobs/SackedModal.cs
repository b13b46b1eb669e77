using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Tells the user that he has been sacked. He accepts another club's offer, looks for a job himself, or ends the career.</summary>
public class SackedModal : JobModal
{
    private static readonly ModalRow Row = new("Modals/SackedModal", "user-sacked")
    {
        Name = "Sacked Modal",
        ClosesByPressBeside = false,
        ClosesByEscape = false,
    };

    /// <summary>On later days the dialog is about new offers and no longer about the sacking.</summary>
    private static readonly ModalRow LaterRow = Row with { TitleKey = "joboffers" };

    private static bool IsNews =>
        Game.GetInstance().g_ManagerController.UserManager.CareerHistory.CareerEntries is not [.., { EndDate: var end }]
        || end == default
        || end.Date == Game.GetInstance().CurrentDate.Date;

    /// <summary>Opens the dialog. Without any offers the user can only look for a job himself.</summary>
    public static void Open()
    {
        if (ModalController.Instance.IsModalActive(Row.Name))
            return;
        bool isNews = IsNews;
        var clubs = Game.GetInstance().jobApplicationManager.OpenOffers;
        // Older careers have not kept them.
        if (isNews && clubs.Count == 0)
            clubs = ClubSacking.DrawOffers();
        var modal = ModalController.Instance.Show<SackedModal>(isNews ? Row : LaterRow);
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
        var leave = new Button { Classes = { "quiet" }, Content = Translation.GetText("leave-career") }.Id("ExitBtn");
        leave.OnPress(LeaveCareer.Confirm);
        var wait = new Button { Content = Translation.GetText("look-for-jobs") }.Id("WaitBtn");
        wait.OnPress(() =>
        {
            ModalController.Instance.CloseModal();
            UI.Current?.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN, forceRedraw: true);
        });
        if (clubs.Count == 0)
            (modal.Width, modal.Height) = (600, double.NaN);
        modal.Fill(Translation.GetText(isNews ? "msg-sacked-1-1" : "out-of-work-text"), clubs, leave, wait);
    }
}
