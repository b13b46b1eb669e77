namespace Zor.World;

public static partial class Player
{
    private const int UnhappyMorale = 3;
    private const int StarRating = 89;
    private const string Green = "048704FF";
    private const string Amber = "FF8900";
    private const string Red = "FF0000FF";
    private const string Blue = "5271E3FF";

    /// <summary>The short status of a player on a row, and its colour; null when there is nothing to show.</summary>
    public static (string Text, string Colour)? GetPlayerInfo(PlayerData playerData, short clubID) =>
        StatusesOf(playerData, clubID).Select(Label).FirstOrDefault() is (TextKey key, var colour)
            ? (Translation.GetText(key), colour)
            : null;

    /// <summary>The same as plain text, to sort rows by.</summary>
    public static string GetPlayerInfoString(PlayerData playerData, short clubID) => GetPlayerInfo(playerData, clubID)?.Text ?? "";

    /// <summary>All statuses that apply to a player now. The first is the one that a narrow row shows.</summary>
    public static IEnumerable<PlayerStatus> StatusesOf(PlayerData player, short clubId)
    {
        var market = TransfersController.GetInstance();
        if (market.TransferBidManager.HasUnprocessedBid(player.Id))
            yield return PlayerStatus.TransferBid;
        if (player.IsOnLoan)
            yield return PlayerStatus.OnLoan;
        if (market.LoanManager.getUnprocessedLoanBidCountForPlayer(player.Id) > 0)
            yield return PlayerStatus.LoanBid;
        if (player.AbsenceFrom(FixtureListHelpers.GetNextFixtureForTeam(clubId, GameMode.Club)?.fixture) is { } absence)
            yield return absence.Reason;
        if (player.HasClub && player.IsOnTransferList)
        {
            // The user does not see which stars of other clubs are for sale.
            if (!Game.IsUserClub(clubId) && player.RatingQuick > StarRating)
                yield break;
            yield return PlayerStatus.TransferListed;
        }
        if (player.IsOnLoanList)
            yield return PlayerStatus.LoanListed;
        if (player.HasConcern && player.Morale <= UnhappyMorale)
            yield return PlayerStatus.Unhappy;
    }

    private static (TextKey Key, string Colour) Label(PlayerStatus status) =>
        status switch
        {
            PlayerStatus.TransferBid => ("playerinfo-transfer-bid-acronym", Green),
            PlayerStatus.OnLoan => ("playerinfo-on-loan-acronym", Green),
            PlayerStatus.LoanBid => ("playerinfo-loan-bid-acronym", Green),
            PlayerStatus.Injured => ("playerinfo-injured-acronym", Red),
            PlayerStatus.Unavailable => ("playerinfo-unavailable-acronym", Amber),
            PlayerStatus.International => ("playerinfo-international-acronym", Amber),
            PlayerStatus.Suspended => ("playerinfo-suspended-acronym", Red),
            PlayerStatus.TransferListed => ("playerinfo-transfer-listed-acronym", Blue),
            PlayerStatus.LoanListed => ("playerinfo-loan-listed-acronym", Blue),
            _ => ("playerinfo-unhappy-acronym", Red),
        };
}
