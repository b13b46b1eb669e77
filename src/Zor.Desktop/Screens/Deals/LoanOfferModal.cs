using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The user asks another club for a player on loan.</summary>
public class LoanOfferModal : DealModal
{
    private static readonly ModalRow Row = new("Modals/LoanOfferModal");

    private readonly Button submit;
    private PlayerData player = new();
    private LoanBid loanBid = new();
    private List<DateTime> loanEndDates = [];

    public LoanOfferModal() => Main = submit = Make("submit-loan-bid", "SubmitLoanBid", SubmitLoanBid, "primary");

    public static void Open(PlayerData player) => ModalController.Instance.Show<LoanOfferModal>(Row).PopulateModal(player);

    private void PopulateModal(PlayerData about)
    {
        player = about;
        var user = Game.CurrentUserClubData!;
        loanEndDates = user.Association.TransferWindowDates!.ValidLoanEndDates(user.AssociationID);
        var status = player.ClubData!.IsWillingToLoanPlayer(player);
        loanBid = new LoanBid
        {
            PlayerId = player.Id,
            ClubBidFromId = user.ID,
            ClubBidToId = player.ClubId,
            Contract = new ContractInfo { SquadStatus = ePlayerSquadStatus.FirstTeam },
            Date = Game.GetInstance().CurrentDate,
        };
        (string, string)[] names =
        [
            ("Player Name", player.Name),
            ("Club Name", Club.GetName(player.ClubId, false, false)),
            ("Value", Money(player.Value)),
            ("Date", TimeDateHelpers.Write(user.Association.NextTransferWindowStartDate, "d MMMM")),
            ("Number", $"{PlayerSquad.MaxNumLoanedInPlayers}"),
        ];
        string? obstacle =
            status == eBidStatus.LoanBidAccepted ? LoanRefusals.Obstacle(player, user, names) : LoanRefusals.Of(status, names);
        bool willing = obstacle == null;
        string words =
            obstacle
            ?? Written.Sentences(
                Translation.GetText("season-loan-length", names),
                Translation.GetText(player.IsLoanOptionToBuyCandidate ? "otb-consider-selling" : "otb-loan-but-not-sell", names)
            );

        var role = new SquadStatusDropdown();
        role.Init(
            PlayerSquadStatus.GetAvailableSquadStatuses(player, PlayerSquadStatus.Mode.LoanBid),
            ePlayerSquadStatus.FirstTeam,
            chosen => loanBid.Contract!.SquadStatus = chosen
        );
        var end = new ChoiceBox(
            Translation.GetText("loan-duration"),
            loanEndDates.Select(date => new ChoiceView(TimeDateHelpers.FormatShortDateForVersion(date))),
            0,
            chosen => loanBid.Duration = (short)chosen
        )
        {
            Width = 208,
        };
        var buy = new Switch { HorizontalAlignment = HorizontalAlignment.Right, IsEnabled = willing && player.LoanOptionToBuyFee > 0 }.Id(
            "OptionToBuy"
        );
        Avalonia.Automation.AutomationProperties.SetName(buy, Translation.GetText("option-to-buy"));
        buy.IsCheckedChanged += (_, _) => loanBid.Amount = buy.IsChecked == true ? player.LoanOptionToBuyFee : 0;
        (role.IsEnabled, end.IsEnabled, submit.IsEnabled) = (willing, willing && loanEndDates.Count > 0, willing && loanEndDates.Count > 0);
        var content = new StackPanel
        {
            Children =
            {
                Saying(words),
                Term(Translation.GetText("squad-status"), Note(Translation.GetText("loan-status-note")), role),
                new Border { Classes = { "rule" } },
                Term(Translation.GetText("loan-duration"), Note(Translation.GetText("loan-duration-note")), end),
                new Border { Classes = { "rule" } },
                Term(
                    Translation.GetText("option-to-buy"),
                    Note(
                        player.LoanOptionToBuyFee > 0
                            ? $"{Translation.GetText("option-to-buy-note", ("Value", Money(player.LoanOptionToBuyFee)))}\n{WageOnceBought()}"
                            : Translation.GetText("no-option-to-buy")
                    ),
                    buy
                ),
            },
        };
        ShowPlayer(player, new TextBlock { Classes = { "small", "t2", "wrap" }, Text = SquadWords.Of(player) });
        ShowOffer(
            Translation.GetText("loan-offer"),
            content,
            Make("cancel", "CancelBtn", ModalController.Instance.CloseModal, "quiet"),
            submit
        );
        int paid = player.GetLoanWage(Game.CurrentUserClubData!);
        ShowFigures(
            new StackPanel
            {
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "bold", "t2" },
                        Text = Translation.GetText("wage-a-week"),
                        Margin = new Thickness(0, 0, 40, 8),
                    },
                    new TextBlock
                    {
                        Classes = { "xl", "name" },
                        FontSize = 36,
                        Text = Money(paid),
                    },
                    new TextBlock { Classes = { "small", "t2", "wrap" }, Text = WageNote(paid) },
                },
            },
            new TitleValueList
            {
                RowHeight = 40,
                Facts =
                [
                    new(Translation.GetText("Squad-Value"), Short(player.Value)),
                    new(Translation.GetText("club-balance"), MonetaryHelpers.GetValueTextPrecise(Game.CurrentUserClub!.Balance, true)),
                ],
            }
        );
        submit.Focus();
    }

    /// <summary>His page names his whole wage, of which the borrower often pays only a part.</summary>
    private string WageNote(int paid) =>
        paid < player.Contract.Wage
            ? Translation.GetText("loan-wage-share", ("Amount", Wages.Short(player.Contract.Wage)))
            : Translation.GetText("loan-wage-note");

    private string WageOnceBought() =>
        Translation.GetText("option-to-buy-wage", ("Amount", Wages.Short(player.WageOnceBought(Game.CurrentUserClubData!))));

    private void SubmitLoanBid()
    {
        // PlayerBidAllowed itself tells the user why he may not bid.
        if (!player.PlayerBidAllowed(true))
            return;
        if (Game.CurrentUserClubData!.squad.CanLoanInPlayers)
        {
            loanBid.Date = loanEndDates[loanBid.Duration];
            if (TransfersController.GetInstance().LoanManager.TryPlaceLoanBid(loanBid, player))
            {
                Helpers.ShowToast(Translation.GetText("loan-bid-placed"), ToastKind.Good);
                ModalController.Instance.CloseModal();
                PlayerProfileHelpers.Refresh();
                return;
            }
        }
        Helpers.ShowToast(Translation.GetText("msg-transfer-rejected-title", ("Player Name", player.ShortName)), ToastKind.Bad);
    }
}
