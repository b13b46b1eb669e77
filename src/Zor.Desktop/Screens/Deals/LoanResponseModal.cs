using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Another club asks for one of the user's players on loan: yes or no.</summary>
public class LoanResponseModal() : DealModal(isBrief: true)
{
    private static readonly ModalRow Row = new("Modals/LoanResponseModal");

    public static void Open(PlayerData player, LoanBid loanBid) =>
        ModalController.Instance.Show<LoanResponseModal>(Row).PopulateModal(player, loanBid);

    private void PopulateModal(PlayerData player, LoanBid loanBid)
    {
        var loans = TransfersController.GetInstance().LoanManager;
        var borrower = loanBid.ClubBidFromData!;
        string surname = player.GetSurname(false);
        string words = Written.Sentences(
            Translation.GetText(
                "msg-loan-bid-received-1b",
                ("Club From Name", Club.GetName(loanBid.ClubBidFromId, false, false)),
                ("Player Name", surname),
                ("Player Surname", surname)
            ),
            Translation.GetText(loanBid.Prospect),
            Translation.GetText("loan-bid-wage")
        );
        Main = Make("incoming-bid-accept", "AcceptBtn", () => Answer("loan-offer-accepted", () => loans.acceptLoanBid(loanBid)), "primary");
        var reject = Make(
            "incoming-bid-reject",
            "RejectBtn",
            () => Answer("bid-rejected", () => loans.RejectLoanBidForPlayerFromClub(loanBid.ClubBidFromId, player.Id))
        );
        ShowPlayer(player, new TextBlock { Classes = { "small", "t2", "wrap" }, Text = SquadWords.Of(player) });
        ShowOffer(Translation.GetText("respond-to-load-bid"), new StackPanel { Children = { Saying(words) } }, reject, Main);
        ShowFigures(
            new Panel(),
            new TitleValueList
            {
                RowHeight = 40,
                Facts =
                [
                    new(Translation.GetText("league"), LeagueData.GetName(borrower.LeagueID)),
                    new(Translation.GetText("loan-until"), TimeDateHelpers.FormatShortDateForVersion(LoanReturn.EndOfLoanAt(borrower))),
                    new(Translation.GetText("Squad-Value"), Short(player.Value)),
                    new(Translation.GetText("wage-a-week"), Wages.Short(player.Contract.Wage)),
                ],
            }
        );
        Main.Focus();
    }

    private static void Answer(TextKey toast, Action answer)
    {
        answer();
        Helpers.ShowToast(Translation.GetText(toast), ToastKind.Good);
        ModalController.Instance.CloseModal();
        PlayerProfileHelpers.Refresh();
    }
}
