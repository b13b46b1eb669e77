using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Celebrates a title of the user's club or of his country: the trophy over the whole window, on the winners' colour. A club that goes up
/// without the title has its badge there.
/// </summary>
public sealed class CompetitionWinnersModal : Panel
{
    private const double Show = 1.1,
        BadgePart = .6;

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
        trophy.Width = trophy.Height = (compact ? 300 : 560) * (win.IsTitle ? 1 : BadgePart);
        trophy.Recipe = !win.IsTitle
            ? new BadgeRecipe(winner)
            : TrophyViews.PictureOf(win.Type, win.CompetitionID, TrophyViews.OnOwnColour(winner)) ?? TrophyRecipe.General;
        panel.Node<TextBlock>("Title").Text = Translation.GetText(win.IsTitle ? "trophy-modal-winners" : "zone-promotion");
        panel.Node<TextBlock>("Name").Text = win.IsTitle
            ? Translation.GetText(
                "competition-winner-modal",
                ("Cup Name", Helpers.GetTitleName((int)win.Type, win.CompetitionID)),
                ("Club Name", winner.Name)
            )
            : Translation.GetText("msg-comps-promoted-title", ("Club Name", winner.Name));
        var prize = panel.Node<TextBlock>("Prize");
        prize.Text = Translation.GetText("msg-cup-prizemoney", ("Amount", MonetaryHelpers.GetValueTextPrecise(win.Prize, false)));
        prize.IsVisible = win.Prize > 0;
        var next = panel.Node<TextBlock>("NextLeague");
        next.IsVisible = win.NextLeague > 0;
        if (next.IsVisible)
            next.Text = win.IsTitle
                ? Written.Named(Translation.GetText("zone-promotion"), LeagueData.GetName(win.NextLeague))
                : LeagueData.GetName(win.NextLeague);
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
