using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The choice of a competition before the season. The user's club enters one, or stays at home.</summary>
public sealed class PreSeasonCompModal : Border
{
    private static readonly ModalRow Row = new("Modals/PreSeasonCompModal", "pre-season-invitations")
    {
        ClosesByPressBeside = false,
        ClosesByEscape = false,
    };

    public PreSeasonCompModal() => (Width, Height) = (1144, 656);

    public static void Open()
    {
        var offers = PreSeason.preSeasonCompetitionList;
        if (offers.Count == 0 || ModalController.Instance.IsModalActive(Row.Name))
            return;
        var modal = ModalController.Instance.Show<PreSeasonCompModal>(Row);
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
        modal.Fill(offers);
    }

    private void Fill(List<PreSeasonCompetition> offers)
    {
        var cards = new Grid { ColumnSpacing = 16, Margin = new Avalonia.Thickness(0, 16) }.Id("Offers");
        foreach (var (column, offer) in offers.Index())
        {
            cards.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
            var join = Pose.Button(
                    offer.isPremium
                        ? Translation.GetText(
                            "join-for-credits",
                            ("Credits", PreSeason.PremiumTournamentCoinCost.ToString(AppState.Culture))
                        )
                        : Translation.GetText("join"),
                    () => Join(offer)
                )
                .Id("JoinBtn");
            cards.Children.Add(new PreSeasonCard(offer, join) { [Grid.ColumnProperty] = column });
        }
        var skip = Pose.Button(Translation.GetText("stay-at-home"), Decline, "quiet").Id("SkipBtn");
        var foot = Pose.Row(8);
        (foot.HorizontalAlignment, foot[DockPanel.DockProperty]) = (HorizontalAlignment.Right, Dock.Bottom);
        if (FreeHelp.IsAvailable(FreeHelp.Kind.PreSeason))
            foot.Children.Add(Pose.Button(Translation.GetText("other-invitations"), AskOthers, "quiet").Id("FreeInvitations"));
        foot.Children.Add(skip);
        var place = this.Node<Panel>("BottomPanel");
        place.Children.Clear();
        place.Children.Add(
            new DockPanel
            {
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "t2", "wrap" },
                        FontSize = 16,
                        Text = Translation.GetText(
                            "pre-season-invitations-text",
                            ("Club Name", Club.GetName(Game.GetCurrentUserClubID(), false, false))
                        ),
                        [DockPanel.DockProperty] = Dock.Top,
                    },
                    foot,
                    cards,
                },
            }
        );
    }

    private void AskOthers() =>
        FreeHelp.Take(
            FreeHelp.Kind.PreSeason,
            () =>
            {
                AnalyticsController.LogEvent("refreshPreSeasonOptionsRewardAd");
                AnalyticsController.LogEvent("adReward_refreshPreSeasonOptions");
                PreSeason.AskForOthers();
                Fill(PreSeason.preSeasonCompetitionList);
            }
        );

    private static void Join(PreSeasonCompetition offer)
    {
        if (offer.isPremium)
            ShopPurchase.Ask(
                Translation.GetText("join-tournament-question", ("Name", offer.competitionName)),
                PreSeason.PremiumTournamentCoinCost,
                () => PreSeason.Join(offer, Answered)
            );
        else
            PreSeason.Join(offer, Answered);
    }

    private static void Decline()
    {
        PreSeason.Decline();
        Answered();
    }

    private static void Answered()
    {
        ModalController.Instance.CloseAllModals();
        UI.Current?.Frame.Refresh();
        UI.Current?.RedrawPage();
        UI.Current?.SaveCareer();
    }
}
