namespace Zor.World;

/// <remarks>Messages about transfers of other clubs, transfers agreed for a later date, and the transfer window.</remarks>
public static partial class MessageManager
{
    public static void TransferShortlistBidReceived(TransferBid bid) =>
        Send(MessageID.Transfer_Shortlist_Bid_Recieved, News(bid, bid.ClubBidFromId, -1), bid.playerData.HasClub ? 1 : 0);

    public static void TransferShortlistBidRejected(TransferBid bid) => Send(MessageID.Transfer_Shortlist_Bid_Rejected, ByOwner(bid));

    public static void TransferShortlistBidCompleted(TransferBid bid) => Send(MessageID.Transfer_Shortlist_Bid_Completed, ByOwner(bid));

    public static void TransferShortlistBidCancelled(TransferBid bid) => Send(MessageID.Transfer_Shortlist_Bid_Cancelled, ByBidder(bid));

    /// <summary>
    /// Reports a bid between other clubs. The last two wordings mention the fee, and the very last says that it is secret.
    /// </summary>
    public static void UnmanagedTransferBidPlaced(TransferBid bid)
    {
        int wordings = Messages.GetTemplate(MessageID.Unmanaged_Transfer_Bid_Placed).TextStrings.Count;
        Send(
            MessageID.Unmanaged_Transfer_Bid_Placed,
            AsHeadline(bid),
            bid.IsUndisclosed ? wordings - 1 : Game.GetInstance().Random.Range(0, wordings - 2)
        );
    }

    public static void UnmanagedTransferBidRejected(TransferBid bid) =>
        Send(
            MessageID.Unmanaged_Transfer_Bid_Rejected,
            ByOwner(bid),
            WordingFor(MessageID.Unmanaged_Transfer_Bid_Rejected, bid.ClubBidToId)
        );

    public static void UnmanagedTransferCancelled(TransferBid bid) => Send(MessageID.Unmanaged_Transfer_Cancelled, ByBidder(bid));

    public static void UnmanagedTransferCompleted(TransferBid bid)
    {
        int wordings = Messages.GetTemplate(MessageID.Unmanaged_Transfer_Completed).TextStrings.Count;
        var news = News(bid, bid.ClubBidToId, bid.ClubBidFromId);
        (news.ClubFromID, news.ClubToID) = (bid.ClubBidToId, bid.ClubBidFromId);
        Send(MessageID.Unmanaged_Transfer_Completed, news, Game.GetInstance().Random.Range(0, wordings));
    }

    public static void IncomingPendingTransferCreated(TransferBase transfer) =>
        SendAgreed(MessageID.Incoming_Pending_Transfer_Created, transfer);

    /// <summary>Reminds the user of a player who is about to join. If the transfer was cancelled, nothing is sent.</summary>
    public static void IncomingPendingTransferReminder(int playerId)
    {
        if (TransfersController.GetInstance().GetPendingTransfer(playerId) is { IsManagedClubBidFrom: true } transfer)
            SendAgreed(MessageID.Incoming_Pending_Transfer_Reminder, transfer);
    }

    /// <summary>Reports an agreed transfer. Without a fee, the line about it is left out.</summary>
    private static void SendAgreed(MessageID id, TransferBase transfer)
    {
        var template = Template(id);
        if (transfer.Amount == 0)
            template.Lines.RemoveAt(1);
        MessageFactory.Create(
            template,
            new PlayerMessage
            {
                PlayerId = transfer.PlayerId,
                ClubID = transfer.ClubBidToId,
                ClubFromID = Game.GetCurrentUserClubID(),
                ClubToID = transfer.ClubBidToId,
                MessageDate = transfer.Date,
            }
        );
    }

    public static void OutgoingPendingTransferCreated(TransferBase transfer)
    {
        var template = Template(MessageID.Outgoing_Pending_Transfer_Created);
        if (!Game.CurrentUserClubData!.Schedule.Exists(match => !match.Played && match.Date < transfer.Date))
            template.Lines.Remove("msg-outgoing-pending-transfer-created-b");
        MessageFactory.Create(
            template,
            new PlayerMessage
            {
                PlayerId = transfer.PlayerId,
                ClubID = transfer.ClubBidFromId,
                ClubFromID = transfer.ClubBidFromId,
                ClubToID = Game.GetCurrentUserClubID(),
                MessageDate = transfer.Date,
            }
        );
    }

    public static void PendingTransferCompleted(PendingTransfer pending) => Send(MessageID.Pending_Transfer_Completed, Of(pending));

    public static void PendingTransferFallenThrough(PendingTransfer pending) =>
        Send(MessageID.Pending_Transfer_Fallen_Through, Of(pending));

    public static void TransferWindowClosingSoon(DateTime windowEndDate, int stringToUse) =>
        Send(MessageID.Transfer_Window_Closing_Soon, new ClubMessage { MessageDate = windowEndDate }, stringToUse);

    public static void TransferWindowOpenSoon(DateTime windowStartDate, int stringToUse) =>
        Send(MessageID.Transfer_Window_Open_Soon, new ClubMessage { MessageDate = windowStartDate }, stringToUse);

    private static void Send(MessageID id, PlayerMessage player, int wording) => MessageFactory.Create(Template(id, wording), player);

    private static PlayerMessage ByBidder(TransferBid bid) => News(bid, bid.ClubBidFromId, bid.ClubBidToId);

    private static PlayerMessage ByOwner(TransferBid bid) => News(bid, bid.ClubBidToId, bid.ClubBidFromId);

    private static PlayerMessage AsHeadline(TransferBid bid)
    {
        var news = ByBidder(bid);
        (news.ClubFromID, news.ClubToID) = (bid.ClubBidToId, bid.ClubBidFromId);
        return news;
    }

    private static PlayerMessage News(TransferBid bid, short club, short club2) =>
        new()
        {
            PlayerId = bid.PlayerId,
            MessageTransfer = bid,
            ClubID = club,
            ClubID2 = club2,
            ClubFromID = bid.ClubBidFromId,
            ClubToID = bid.ClubBidToId,
        };

    private static PlayerMessage Of(PendingTransfer pending) =>
        new()
        {
            PlayerId = pending.PlayerId,
            MessagePendingTransfer = pending,
            ClubFromID = pending.ClubBidToId,
            ClubToID = pending.ClubBidFromId,
        };
}
