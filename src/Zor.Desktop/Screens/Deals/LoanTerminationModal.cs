namespace Zor.Desktop;

/// <summary>Lets the user end a loan early, after showing him what that costs.</summary>
public static class LoanTerminationModal
{
    public static void EndLoanForPlayer(PlayerData player)
    {
        short user = Game.GetCurrentUserClubID();
        var loans = TransfersController.GetInstance().LoanManager.ReturnManager;
        if (player.ClubIDLoanParent == user)
            Ask(player, "recall-from-loan", "loan-recall-not-allowed", () => loans.RecallPlayerFromLoan(player.Id));
        else if (player.IsOnLoan && player.ClubId == user)
            Ask(player, "terminate-loan", "chairman-blocks-release", () => Terminate(player, loans));
        else
            Debug.LogError("Loan termination conditions wrong");
    }

    private static bool Terminate(PlayerData player, LoanReturnManager loans)
    {
        if (!loans.TerminatePlayerLoan(player))
            return false;
        Game.CurrentUserClub!.SwapDepartingPlayerFromLineup(player, true, 0);
        return true;
    }

    private static void Ask(PlayerData player, TextKey title, TextKey refusal, Func<bool> end)
    {
        double cost = player.LoanTerminationCost,
            balance = Game.CurrentUserClub!.Balance;
        string text = string.Join(
            '\n',
            Translation.GetText(
                "loan-terminate-remain",
                ("Value", Money(player.PaidWage)),
                ("Player Name", player.Name),
                ("Time", Counted.Weeks(player.LoanWeeksRemaining))
            ),
            Translation.GetText("loan-terminate-penalty", ("Percentage Number", "50")),
            Translation.GetText("loan-terminate-cost", ("Cost", Money(cost))),
            Translation.GetText("current-club-balance", ("Value", Money(balance))),
            Translation.GetText("loan-balance-remaining", ("Value", Money(balance - cost)))
        );
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText(title),
            text,
            () =>
            {
                if (!end())
                {
                    Helpers.ShowToast(Translation.GetText(refusal), ToastKind.Bad);
                    return;
                }
                ModalController.Instance.CloseModal();
                PlayerProfileHelpers.Refresh();
            },
            Translation.GetText(title),
            isDanger: true
        );
    }

    private static string Money(double amount) => MonetaryHelpers.GetLongValueText(amount, true);
}
