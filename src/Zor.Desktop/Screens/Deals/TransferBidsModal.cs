using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The user bids for a player of another club, against all who want him too.</summary>
public class TransferBidsModal : DealModal
{
    private static readonly ModalRow Row = new("Modals/TransferBidsModal") { ClosesByPressBeside = false };

    private readonly AmountPad pad = new(Translation.GetText("your-offer"));
    private readonly StackPanel rows = new StackPanel { Spacing = 6 }.Id("Bids");
    private readonly TextBlock round = new TextBlock { Classes = { "small", "t2" } }.Id("Round");
    private readonly TextBlock action = new TextBlock { Classes = { "wrap" }, Margin = new Thickness(0, 12, 0, 0) }.Id("Action");
    private readonly TitleValueList sums = new() { RowHeight = 32 };
    private readonly Button submit,
        withdraw;
    private LiveBidController auction = null!;

    /// <summary>The club that sells him. Once another one has won the auction, he is already there.</summary>
    private string seller = "";

    public TransferBidsModal()
    {
        Main = submit = Make("submit-bid", "SubmitBid", Submit, "primary");
        withdraw = Make("withdraw-bid", "WithdrawBid", Withdraw, "quiet");
        withdraw.IsEnabled = submit.IsEnabled = false;
        pad.Keys.OnValueChanged += _ =>
        {
            submit.IsEnabled = auction.HasEnded || Offer > auction.PreviousOffer;
            pad.Note = pad.Keys.enteredValue >= pad.Keys.maximumValue ? Translation.GetText("all-that-we-have") : "";
            ShowSums();
        };
    }

    /// <summary>The amount that the user has typed, converted to the base currency.</summary>
    private int Offer => (int)Math.Min(Math.Round(pad.Keys.enteredValue / AppState.CurrencyConversionRate), auction.HighestOffer);

    private PlayerData Player => auction.PlayerData;

    /// <summary>Whether a bid of the user's stands, which he loses by leaving.</summary>
    public bool HasBid => auction.Round > 0 && !auction.HasEnded;

    public static void Open(PlayerData player) => ModalController.Instance.Show<TransferBidsModal>(Row).SetupModal(player);

    private void SetupModal(PlayerData player)
    {
        auction = new LiveBidController(player);
        seller = Club.GetName(player.ClubId, false, false);
        this.Node<Button>("TopPanel/CloseBtn").OnPress(Leave);
        ShowPlayer(player, Terms(player), new ClubStrip(auction.InterestedClubs));
        string attitude = Translation.GetText(
            player.IsTransferListed ? "transfer-outgoing-interest4" : "transfer-outgoing-interest1",
            Names
        );
        string price = Translation.GetText("transfer-outgoing-value2", [.. Names, ("Value", Money(auction.LeastRealistic))]);
        var head = new DockPanel
        {
            Margin = new Thickness(0, 0, 0, 8),
            Children =
            {
                new TextBlock { Classes = { "panelTitle" }, Text = Translation.GetText("current-bids") },
                round,
            },
        };
        round.HorizontalAlignment = HorizontalAlignment.Right;
        var opening = Saying(Written.Sentences(attitude, price));
        DockPanel.SetDock(opening, Dock.Top);
        ShowOffer(
            Translation.GetText("transfer-bid"),
            new DockPanel { Children = { opening, Auction(head, rows, action).Id("Auction") } },
            player.IsOnLoan ? [withdraw, submit] : [withdraw, BuyNow.For(player, auction.DismissAgent), submit]
        );
        ShowFigures(pad, sums);
        pad.Keys.SetExactMaximum(Math.Floor(auction.HighestOffer * AppState.CurrencyConversionRate));
        var user = Game.CurrentUserClubData!;
        // In these cases no sum is enough, so the user should not pay an agent for trying.
        TextKey? refusal =
            TransfersController.GetInstance().PlayerOnBlackList(player.Id) ? "bid-refused-upset"
            : player.IsTooOldToSell ? "bid-refused-retiring"
            : player.ClubData!.AreBitterRivals(user.ID) ? "bid-refused-rivals"
            : player.IsOutOfContractFor(user) ? "bid-refused-out-of-contract"
            : !TransferLists.WouldJoin(player) ? "msg-transfer-contract-rejected-title"
            : null;
        Say(
            refusal ?? "live-bid-intial-action",
            refusal != null,
            ("Date", TimeDateHelpers.Write(user.Association.NextTransferWindowStartDate, "d MMMM"))
        );
        if (refusal == null)
            action.Text = Written.Sentences(action.Text!, WhenHeCanBeSold(user.Association.NextArrival));
        // A club that refuses every sum names no price.
        opening.IsVisible = refusal == null;
        pad.Keys.IsEnabled = refusal == null;
        Refresh();
        pad.Keys.Focus();
        Explain(Tutorials.LiveBidsSend, TutorialController.BidsSent);
    }

    private (string, string)[] Names =>
        [
            ("Player Name", Player.GetSurname(false)),
            ("Parent Club Name", seller),
            ("Club Name", Club.GetName(Game.GetCurrentUserClubID(), false, false)),
            ("Club From Name", Club.GetName(Game.GetCurrentUserClubID(), false, false)),
        ];

    private void Say(TextKey key, bool isBad = false, params (string, string)[] more)
    {
        action.Text = Translation.GetText(key, [.. Names, .. more]);
        action.Foreground = isBad ? Paint.Neg : Paint.T2;
    }

    private void ShowSums()
    {
        double total = (double)Offer + auction.SigningFee;
        sums.Facts =
        [
            new(Translation.GetText("signing-on-fee"), Money(auction.SigningFee)),
            new(Translation.GetText("total"), Money(total)),
            new(Translation.GetText("club-balance"), MonetaryHelpers.GetValueTextPrecise(Game.CurrentUserClub!.Balance, true)),
            LowestBalance(Player, total, ContractTalks.WishOf(Player, Player.GetLeastWageOfUser(Player.FirstOfferedLength))),
        ];
        if (!auction.IsAgentPaid)
            sums.Facts = [.. sums.Facts, new(Translation.GetText("agent-fee"), BuyNow.Credits(auction.AgentFee))];
    }

    private void Refresh()
    {
        round.Text =
            auction.Round == 0
                ? ""
                : Translation.GetText(
                    "live-bids-rounds",
                    ("Round", auction.Round.ToString(AppState.Culture)),
                    ("Last", LiveBidController.RoundLimit.ToString(AppState.Culture))
                );
        rows.Children.Clear();
        var bids = auction.HasEnded ? auction.Outcome : auction.Bids;
        foreach (var bid in bids)
            rows.Children.Add(new BidRow(bid, auction.HasEnded ? BidRow.Mark(bid == auction.Winner) : null));
        ShowSums();
    }

    private void Submit()
    {
        int offer = Offer;
        if (!auction.IsRealistic(offer))
        {
            Say("transfer-amount-insufficient", isBad: true, ("amount", Money(auction.LeastRealistic)));
            pad.Keys.OnClickClearButton();
            return;
        }
        auction.PayAgent(() => Send(offer));
    }

    private void Send(int offer)
    {
        auction.Submit(offer);
        withdraw.IsEnabled = true;
        Say(auction.Bids is [{ IsManagedClubBidFrom: true }, ..] ? "live-bid-leads-next-action" : "live-bid-rejected-next-action");
        pad.Keys.StartAnew();
        submit.IsEnabled = false;
        Refresh();
        if (auction.HasEnded)
            End();
    }

    private static TextKey WhyNobody(eBidStatus refusal) =>
        refusal switch
        {
            eBidStatus.PlayerRejectedUpset => "bid-refused-upset",
            eBidStatus.PlayerRejectedRetiringSoon => "bid-refused-retiring",
            eBidStatus.ClubRejectedSellToRivals => "bid-refused-rivals",
            eBidStatus.PlayerRejectedNoReplacement => "bid-refused-no-replacement",
            _ => "all-bids-too-low",
        };

    private void Withdraw()
    {
        auction.Withdraw();
        Refresh();
        End();
    }

    /// <summary>Closes the dialog. While the user's bid stands, he would lose it and what he has paid the agent, so he is asked first.</summary>
    private void Leave()
    {
        if (HasBid)
            ConfirmModal.AskToClose("withdraw-bid", auction.DismissAgent);
        else
            ModalController.Instance.CloseModal();
    }

    private void End()
    {
        // The buttons that follow the auction need the room.
        withdraw.IsVisible = false;
        pad.Keys.IsEnabled = false;
        var winner = auction.Winner;
        if (auction.HasWithdrawn)
            Say("live-bids-user-withdrawn");
        else if (winner == null)
            Say(WhyNobody(auction.Refusal), isBad: true);
        else if (auction.UserHasWon)
            Say("transfer-outgoing-accepted1", false, ("Value", Money(winner.Amount)));
        else
            Say("transfer-outgoing-failed3", true, ("Winning Club Name", winner.ClubBidFromName));
        submit.IsEnabled = true;
        submit.Tag = auction.HasEnded;
        submit.Content = Translation.GetText(auction.UserHasWon ? "offer-contract" : "close");
        submit.OnPress(() =>
        {
            ModalController.Instance.CloseModal();
            if (auction.UserHasWon)
                PlayerProfileHelpers.OfferContract(Player);
        });
        submit.Focus();
        PlayerProfileHelpers.Refresh();
    }
}
