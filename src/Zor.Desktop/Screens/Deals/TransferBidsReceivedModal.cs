using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// Other clubs bid for one of the user's players: he takes a bid, asks for more while the clubs wait, or sends them away.
/// </summary>
public class TransferBidsReceivedModal : DealModal
{
    private static readonly ModalRow Row = new("Modals/TransferBidsReceivedModal") { ClosesByPressBeside = false };

    private readonly StackPanel rows = new StackPanel { Spacing = 6 }.Id("Bids");
    private readonly TextBlock round = new TextBlock { Classes = { "small", "t2" }, HorizontalAlignment = HorizontalAlignment.Right }.Id(
        "Round"
    );
    private readonly TextBlock action = new TextBlock { Classes = { "t2", "wrap" }, Margin = new Thickness(0, 12, 0, 0) }.Id("Action");
    private readonly TextBlock timeToAsk = new TextBlock { Classes = { "bold", "t2", "wrap" } }.Id("TimeToAsk");
    private readonly BidTimer timer = new();
    private readonly StackPanel patience;
    private readonly Button demand,
        end;
    private LiveBidsReceivedController auction = null!;

    public TransferBidsReceivedModal()
    {
        demand = Make("request-improved-bids", "DemandMore", DemandMore);
        end = Make("end-auction", "EndAuction", Leave, "quiet");
        patience = new StackPanel
        {
            Margin = new Thickness(0, 40, 0, 0),
            Spacing = 12,
            Children = { timeToAsk, timer },
        };
        timer.TimeIsUp += () =>
        {
            demand.IsEnabled = false;
            Say("received-bids-all rejected");
        };
    }

    private PlayerData Player => auction.PlayerData;

    public static void Open(PlayerData player) => ModalController.Instance.Show<TransferBidsReceivedModal>(Row).SetupModal(player);

    private void SetupModal(PlayerData player)
    {
        auction = new LiveBidsReceivedController(player);
        this.Node<Button>("TopPanel/CloseBtn").OnPress(Leave);
        ShowPlayer(player, new ClubStrip(auction.InterestedClubs));
        var head = new DockPanel
        {
            Margin = new Thickness(0, 0, 0, 8),
            Children =
            {
                new TextBlock { Classes = { "panelTitle" }, Text = Translation.GetText("current-bids") },
                round,
            },
        };
        var opening = Saying(SquadWords.Of(player));
        DockPanel.SetDock(opening, Dock.Top);
        ShowOffer(
            Translation.GetText("bids-for", ("Player", player.FullName)),
            new DockPanel { Children = { opening, Auction(head, rows, action) } },
            end,
            demand
        );
        ShowFigures(
            patience,
            new TitleValueList
            {
                RowHeight = 40,
                Facts =
                [
                    new(Translation.GetText("Squad-Value"), Short(player.Value)),
                    new(Translation.GetText("wage-a-week"), Wages.Short(player.Contract.Wage)),
                    new(
                        Translation.GetText("contract-expiry"),
                        Helpers.GetTimeRemaining(Game.GetInstance().CurrentDate, player.Contract.ExpiryDate)
                    ),
                    new(Translation.GetText("squad-status"), PlayerSquadStatus.GetStatusString(player.SquadStatus)),
                    new(Translation.GetText("club-balance"), MonetaryHelpers.GetValueTextPrecise(Game.CurrentUserClub!.Balance, true)),
                ],
            }
        );
        Say(auction.Bids.Count < 2 ? "initial-received-bids-text-single" : "initial-received-bids-text-multiple");
        Refresh();
        timer.ResetTimer(0);
        demand.Focus();
        Explain(Tutorials.LiveBidsReceive, TutorialController.BidsReceived);
    }

    /// <summary>The timer stands still while the user reads the tutorial.</summary>
    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        TutorialController.OnTutorialOpen += timer.StopTimerUpdating;
        TutorialController.OnTutorialClose += GoOn;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        TutorialController.OnTutorialOpen -= timer.StopTimerUpdating;
        TutorialController.OnTutorialClose -= GoOn;
        base.OnDetachedFromVisualTree(e);
    }

    private void GoOn()
    {
        if (!auction.HasEnded && !auction.IsLastRound)
            timer.ResumeTimer();
    }

    private void Say(TextKey key, TransferBid? bid = null) =>
        action.Text = Translation.GetText(
            key,
            ("Player Name", Player.GetSurname(false)),
            ("Value", bid == null ? "" : Money(bid.Amount)),
            ("Club From Name", bid?.ClubBidFromName ?? "")
        );

    private void Refresh()
    {
        round.Text = Translation.GetText(
            "live-bids-rounds",
            ("Round", auction.Round.ToString(AppState.Culture)),
            ("Last", LiveBidsReceivedController.RoundLimit.ToString(AppState.Culture))
        );
        // The clubs wait so much less the next time that the user has to know it before he asks them.
        timeToAsk.Text = Written.Sentences(
            Translation.GetText("time-to-ask"),
            auction.Round == 1
                ? Translation.GetText("time-to-ask-again", ("Number", BidTimer.SecondsOf(auction.Round + 1).ToString(AppState.Culture)))
                : ""
        );
        rows.Children.Clear();
        var best = auction.Best;
        foreach (var bid in auction.Bids)
        {
            if (auction.Accepted != null && bid.ClubBidFromId != auction.Accepted.ClubBidFromId)
                continue;
            rows.Children.Add(
                new BidRow(
                    bid,
                    auction.Accepted != null ? BidRow.Mark(true)
                        : bid.IsCancelled ? null
                        : Offer(bid, bid == best)
                )
            );
        }
    }

    /// <summary>How much the player would like the club, and the button that sells him there.</summary>
    private StackPanel Offer(AuctionBid bid, bool isBest)
    {
        var heart = new FillBar
        {
            Width = 48,
            Height = 6,
            FillAmount = bid.AppealToPlayer,
            Fill = Paint.Neg,
            VerticalAlignment = VerticalAlignment.Center,
        };
        string wish = Translation.GetText("appeal-to-player");
        ToolTip.SetTip(heart, wish);
        Avalonia.Automation.AutomationProperties.SetName(heart, wish);
        var accept = Make("accept-offer", "Accept" + bid.ClubBidFromId, () => AskToSell(bid), "small", "deliberate");
        accept.Classes.Set("primary", isBest);
        var sign = new GameIcon
        {
            Icon = "Heart",
            Size = 16,
            Foreground = Paint.Neg,
        };
        return Pose.Row(10, Pose.Row(10, sign, heart).Id("Appeal"), Pose.Row(0, accept).Id("Answer"));
    }

    private void DemandMore()
    {
        auction.DemandMoreMoney();
        Refresh();
        if (auction.AllBidsWithdrawn)
        {
            Say("received-bids-all-withdrawn");
            Finish();
            return;
        }
        Say(
            auction.IsLastRound ? "received-bids-all rejected"
            : auction.HasBestRisen ? "live-received-bids-round-text"
            : "received-bids-as-before"
        );
        timer.ResetTimer(auction.Round);
        (demand.Tag, demand.IsEnabled) = (auction.Round, true);
        if (!auction.IsLastRound)
            return;
        demand.IsEnabled = false;
        timer.StopTimerUpdating();
        patience.IsVisible = false;
    }

    private void AskToSell(AuctionBid bid) =>
        Ask(
            Written.Sentences(
                Translation.GetText(
                    "msg-transfer-bid-recieved-a",
                    ("Club From Name", bid.ClubBidFromName),
                    ("Value", Money(bid.Amount)),
                    ("Player Name", Player.FullName)
                ),
                TaxOn(bid),
                WhenHeGoes(bid)
            ),
            "accept-offer",
            () => Accept(bid)
        );

    /// <summary>What the state takes of the money a few days later. Small clubs pay nothing.</summary>
    private static string TaxOn(AuctionBid bid) =>
        Game.GetInstance().getIncome() + bid.Amount > ManagedClub.IncomeTaxCap
            ? Translation.GetText("bid-tax", ("Amount", Money(bid.Amount / ManagedClub.IncomeTaxRate)))
            : "";

    /// <summary>
    /// When he would leave, unless the transfer windows of both clubs are open. Only the buyer's counts, so he can go while the user cannot
    /// replace him.
    /// </summary>
    private string WhenHeGoes(AuctionBid bid)
    {
        var user = Game.CurrentUserClubData!;
        return bid.ShouldTransferNextWindow
                ? Translation.GetText(
                    "msg-outgoing-pending-transfer-created-a",
                    ("Player Name", Player.GetSurname(false)),
                    ("Club Name", bid.ClubBidFromName),
                    ("Date", TimeDateHelpers.FullDate(bid.ClubBidFromData!.Association.NextTransferWindowStartDate))
                )
            : user.IsTransferWindowOpen ? ""
            : Translation.GetText(
                "bid-goes-at-once",
                ("Date", TimeDateHelpers.Write(user.Association.NextTransferWindowStartDate, "d MMMM"))
            );
    }

    private void Accept(AuctionBid bid)
    {
        auction.AcceptBid(bid);
        Refresh();
        Say("received-bid-user-accepted", bid);
        Finish();
    }

    private void Finish()
    {
        TutorialHolderPanel.Leave();
        timer.StopTimerUpdating();
        patience.IsVisible = end.IsVisible = false;
        demand.Tag = auction.HasEnded;
        demand.Content = Translation.GetText("continue");
        demand.Classes.Add("primary");
        demand.OnPress(ModalController.Instance.CloseModal);
        demand.IsEnabled = true;
        demand.Focus();
        PlayerProfileHelpers.Refresh();
    }

    /// <summary>Closes the dialog. While clubs still wait for an answer this refuses all their bids, so the user is asked first.</summary>
    private void Leave()
    {
        if (auction.HasEnded)
        {
            ModalController.Instance.CloseModal();
            return;
        }
        Ask(
            Translation.GetText("ending-auction-info"),
            "end-auction",
            () =>
            {
                auction.RejectAll();
                ModalController.Instance.CloseModal();
                PlayerProfileHelpers.Refresh();
            },
            isDanger: true
        );
    }

    /// <summary>Asks the user to confirm something. The timer stands still until he has answered.</summary>
    private void Ask(string text, TextKey answer, Action confirmed, bool isDanger = false)
    {
        timer.StopTimerUpdating();
        var question = ModalController.Instance.ShowConfirmModal(
            Translation.GetText("are-you-sure"),
            text,
            () =>
            {
                ModalController.Instance.CloseModal();
                confirmed();
            },
            Translation.GetText(answer),
            isDanger: isDanger
        );
        question.DetachedFromVisualTree += (_, _) => GoOn();
    }
}
