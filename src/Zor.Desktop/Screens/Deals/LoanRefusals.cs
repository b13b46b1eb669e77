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
}
