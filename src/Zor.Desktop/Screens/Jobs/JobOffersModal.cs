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

    private const double SecondsToRead = 2;

    private readonly List<short> offers = Game.GetInstance().jobApplicationManager.OpenOffers;

    public static void Open()
    {
        var modal = ModalController.Instance.Show<JobOffersModal>(Row);
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
        var stay = new Button { Content = Translation.GetText("reject-offer") }.Id("RejectBtn");
        stay.OnPress(ModalController.Instance.CloseModal);
        modal.Fill(Translation.GetText("msg-job-vacancies-text"), modal.offers, stay);
        Routines.Current.Start(modal.LeadOn(stay), modal);
    }

    /// <summary>
    /// The space bar turns the clubs down, but not at once: the user has let the days pass with it, and may press it again just when they
    /// stop.
    /// </summary>
    private IEnumerable<Wait> LeadOn(Button stay)
    {
        // Another dialog may lie over this one, or the user may have chosen a club.
        for (double read = 0; read < SecondsToRead; read = IsFocused ? read + Routines.Current.RealFrameTime : 0)
            yield return IsFocused ? Wait.NextFrame : Wait.Rest;
        stay.Focus();
    }

    /// <summary>When the game is closed over the dialog, the career has been saved before, so the offers stand when it opens again.</summary>
    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        UI.Current?.WhenFree(offers.Clear);
    }
}
