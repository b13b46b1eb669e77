using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Clubs that offer the user a job although he has one. Closing the dialog declines the offers, so only a button does that.</summary>
public class JobOffersModal : JobModal
{
    private static readonly ModalRow Row = new("Modals/JobOffersModal", "msg-job-vacancies-title")
    {
        ClosesByPressBeside = false,
        // It opens by itself, perhaps just when the user presses Escape, and such offers are rare.
        ClosesByEscape = false,
    };

    private readonly List<short> offers = Game.GetInstance().jobApplicationManager.OpenOffers;

    public static void Open()
    {
        var modal = ModalController.Instance.Show<JobOffersModal>(Row);
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
        var stay = new Button { Content = Translation.GetText("reject-offer") }.Id("RejectBtn");
        stay.OnPress(ModalController.Instance.CloseModal);
        modal.Fill(Translation.GetText("msg-job-vacancies-text"), modal.offers, stay);
        stay.Focus();
    }

    /// <summary>When the game is closed over the dialog, the career has been saved before, so the offers stand when it opens again.</summary>
    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        UI.Current?.WhenFree(offers.Clear);
    }
}
