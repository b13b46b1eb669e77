namespace Zor.World;

public static partial class Player
{
    private const int UnhappyMorale = 3;
    private const int StarRating = 89;
    private const string Green = "048704FF";
    private const string Amber = "FF8900";
    private const string Red = "FF0000FF";
    private const string Blue = "5271E3FF";

    /// <summary>The short status of a player on a row, and its colour; null when nothing is to be told.</summary>
    public static (string Text, string Colour)? GetPlayerInfo(PlayerData playerData, short clubID) =>
        InfoKey(playerData, clubID) is var (key, colour) && key.Length > 0 ? (Translation.GetText(key), colour) : null;

    /// <summary>The same as plain text, to sort rows by.</summary>
    public static string GetPlayerInfoString(PlayerData playerData, short clubID) => GetPlayerInfo(playerData, clubID)?.Text ?? "";

    [TextFamily(
        "playerinfo-",
        "transfer-bid-acronym",
        "on-loan-acronym",
        "loan-bid-acronym",
        "injured-acronym",
        "unavailable-acronym",
        "international-acronym",
        "suspended-acronym",
        "transfer-listed-acronym",
        "loan-listed-acronym",
        "unhappy-acronym"
    )]
    private static (string Key, string Colour) InfoKey(PlayerData player, short clubId)
    {
        var bids = TransfersController.GetInstance().TransferBidManager.UnprocessedBidForPlayer(player.Id);
        if (bids.Exists(bid => bid.Type != eType.NewContract))
            return ("playerinfo-transfer-bid-acronym", Green);
        if (player.IsOnLoan)
            return ("playerinfo-on-loan-acronym", Green);
        if (player.IsInjured)
            return ("playerinfo-injured-acronym", Red);
        if (player.IsAbsentFromSquad)
            return ("playerinfo-unavailable-acronym", Amber);
        if (player.IsOnInternationalDuty)
            return ("playerinfo-international-acronym", Amber);
        if (
            FixtureListHelpers.GetNextFixtureForTeam(clubId, GameMode.Club)?.fixture is { } next
            && player.IsSuspended(player.AssociationID, next.competitiontype, next.CompetitionID)
        )
            return ("playerinfo-suspended-acronym", Red);
        if (player.HasClub && player.IsOnTransferList)
            // Nobody is told which stars of other clubs are for sale.
            return clubId != Game.GetCurrentUserClubID() && player.RatingQuick > StarRating
                ? ("", "")
                : ("playerinfo-transfer-listed-acronym", Blue);
        if (player.IsOnLoanList)
            return ("playerinfo-loan-listed-acronym", Blue);
        return player.HasConcern && player.Morale <= UnhappyMorale ? ("playerinfo-unhappy-acronym", Red) : ("", "");
    }
}
