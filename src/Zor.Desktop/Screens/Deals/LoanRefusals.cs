namespace Zor.Desktop;

/// <summary>Why a club does not lend a player, or why he does not want to go.</summary>
public static class LoanRefusals
{
    public static string Of(eBidStatus status, params (string, string)[] names) =>
        Translation.GetText(
            status switch
            {
                eBidStatus.LoanBidRejectedBitterRivals => "loan-reject-rivals",
                eBidStatus.LoanBidRejectedPlayerSquadStatus => "loan-reject-first-team",
                eBidStatus.LoanBidRejectedHappyAtClub => "loan-reject-happy",
                eBidStatus.LoanBidRejectedRatingForClub => "loan-reject-club-rating",
                eBidStatus.RejectedMoveCountry => "loan-reject-country",
                _ => "loan-reject-not-available",
            },
            names
        );

    /// <summary>Why the user may not ask for this loan today, whatever the player's club would say; null when he may.</summary>
    public static string? Obstacle(PlayerData player, Club user, params (string, string)[] names) =>
        !user.Association.TakesLoans
            ? Translation.GetText(user.Association.IsFirstDayOfTransferWindow ? "loan-window-opens-today" : "loan-window-closed", names)
        : user.IsLastDayOfTransferWindow ? Translation.GetText("loan-window-last-day")
        : !user.squad.CanLoanInPlayers ? Translation.GetText("loan-no-room", names)
        : player.IsEligibleForLoanBidFromClub(user) ? null
        : player.Contract.AllowsLoan ? Of(eBidStatus.LoanBidRejected, names)
        : Translation.GetText("loan-contract-short", names);
}
