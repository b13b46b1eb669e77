using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Celebrates a title of the user's club or of his country: the trophy over the whole window, on the winners' colour.</summary>
public sealed class CompetitionWinnersModal : Panel
{
    private const double Show = 1.1;

    private static readonly ModalRow Row = new("Modals/CompetitionWinnersModal") { ClosesByPressBeside = false };

    public static void Open(CompetitionWin win)
    {
        var modal = ModalController.Instance.Show<CompetitionWinnersModal>(Row);
        bool compact = Stage.GetCompact(modal);
        var winner =
            win.Type == CompetitionType.International
                ? Looks.Nation(Game.GetInstance().CurrentManagedAssociationId)
                : Looks.Club(Game.GetCurrentUserClubID());
        var panel = modal.Node("BottomPanel");
        var trophy = panel.Node<Picture>("Trophy");
        trophy.Width = trophy.Height = compact ? 300 : 560;
        trophy.Recipe = TrophyViews.PictureOf(win.Type, win.CompetitionID, TrophyViews.OnOwnColour(winner)) ?? TrophyRecipe.General;
        panel.Node<TextBlock>("Title").Text = Translation.GetText("trophy-modal-winners");
        panel.Node<TextBlock>("Name").Text = Translation.GetText(
            "competition-winner-modal",
            ("Cup Name", Helpers.GetTitleName((int)win.Type, win.CompetitionID)),
            ("Club Name", winner.Name)
        );
        var prize = panel.Node<TextBlock>("Prize");
        prize.Text = Translation.GetText("msg-cup-prizemoney", ("Amount", MonetaryHelpers.GetValueTextPrecise(win.Prize, false)));
        prize.IsVisible = win.Prize > 0;
        var next = panel.Node<TextBlock>("NextLeague");
        next.IsVisible = win.NextLeague > 0;
        if (next.IsVisible)
            next.Text = Written.Named(Translation.GetText("zone-promotion"), LeagueData.GetName(win.NextLeague));
        var confirm = modal.Node<Button>("ConfirmBtn");
        confirm.OnPress(ModalController.Instance.CloseModal);
        confirm.Loaded += (_, _) => confirm.Focus();
        AudioController.Instance.PlayRewardsSound();
        if (!Motion.Less)
            Routines.Current.Animate(
                Show,
                Easing.In,
                part => trophy.RenderTransform = new ScaleTransform(.4 + .6 * part, .4 + .6 * part),
                trophy
            );
    }
}
