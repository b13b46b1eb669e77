namespace Zor.World;

/// <remarks>Removes messages about bids and contract talks that are out of date.</remarks>
public static partial class Messages
{
    public static bool BidWithdrawnMessageAlreadySent(int playerID) => Inbox.Exists(IsAbout(playerID, MessageID.Transfer_Bid_Withdrawn));

    public static void DeleteLoanBidReceivedForPlayer(int playerid, short clubidfrom) =>
        DeleteOffer(MessageID.Loan_Bid_Recieved, playerid, clubidfrom);

    /// <returns>Whether there was a message about the bid.</returns>
    public static bool DeleteTransferBidReceivedForPlayerFromClub(int playerId, short clubIdFrom) =>
        DeleteOffer(MessageID.Transfer_Bid_Recieved, playerId, clubIdFrom);

    /// <summary>Removes the messages about bids for a player once all clubs have an answer.</summary>
    public static void DeleteOffersReceivedForPlayer(int playerID) =>
        Delete(playerID, MessageID.Transfer_Bid_Recieved, MessageID.Loan_Bid_Recieved);

    public static void DeleteAcceptedMessage(int playerID) =>
        Delete(playerID, MessageID.Transfer_Contract_Negotiations, MessageID.Transfer_Bid_Accepted);

    /// <summary>Removes the messages about contract talks with a player once they are over.</summary>
    public static void DeleteContractMessagesForPlayer(int playerID) =>
        Delete(
            playerID,
            MessageID.Transfer_Contract_Negotiations,
            MessageID.Transfer_Contract_Rejected,
            MessageID.Transfer_Contract_Received
        );

    public static void DeleteLoanToBuyNegotiationsMessages(int playerid) => Delete(playerid, MessageID.Loan_Expiring_Confirm_Purchase);

    public static void DeleteMessagesForWithdrawnBid(int playerId) =>
        Delete(
            playerId,
            MessageID.Transfer_Bid_Sent,
            MessageID.Transfer_Bid_Rejected,
            MessageID.Transfer_Contract_Negotiations,
            MessageID.Transfer_Contract_Rejected,
            MessageID.Loan_End_Option_To_Buy
        );

    private static bool DeleteOffer(MessageID template, int playerId, short club)
    {
        var isAbout = IsAbout(playerId, template);
        return Inbox.RemoveAll(message => isAbout(message) && message.Player.ClubID == club) > 0;
    }

    private static void Delete(int playerId, params MessageID[] templates) => Inbox.RemoveAll(IsAbout(playerId, templates));

    private static Predicate<Message> IsAbout(int playerId, params MessageID[] templates) =>
        message => message.Player.PlayerId == playerId && templates.Contains(message.TemplateID);
}
