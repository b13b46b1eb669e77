namespace Zor.World;

/// <remarks>
/// Messages about bids from and to the user's club. The texts of each template decide which club belongs in which of the four club fields.
/// </remarks>
public static partial class MessageManager
{
    public static void TransferBidSent(TransferBid bid, int stringToUse) => Send(MessageID.Transfer_Bid_Sent, ByOwner(bid), stringToUse);

    public static void TransferBidRecieved(TransferBid bid, int stringToUse) =>
        Send(MessageID.Transfer_Bid_Recieved, News(bid, bid.ClubBidFromId, bid.ClubBidFromId), stringToUse);

    public static void TransferBidAccepted(TransferBid bid) => Send(MessageID.Transfer_Bid_Accepted, ByOwner(bid));

    public static void TransferBidRejected(TransferBid bid) =>
        Send(
            MessageID.Transfer_Bid_Rejected,
            ByOwner(bid),
            bid.Processed switch
            {
                eBidStatus.PlayerRejectedNoReplacement => 3,
                eBidStatus.ClubRejectedHadBetterOffer => 5,
                eBidStatus.ClubRejectedSellToRivals => 2,
                _ => 0,
            }
        );

    /// <summary>The clubs agree, but the player does not want to join the user's club, or the one that has outbid it.</summary>
    public static void TransferBidAcceptedPlayerRejected(TransferBid bid) =>
        Send(
            MessageID.Transfer_Bid_Accepted_Player_Rejected,
            News(bid, bid.ClubBidToId, bid.ClubBidToId),
            bid.Processed switch
            {
                eBidStatus.RejectedClubRating => 1,
                eBidStatus.PlayerRejectedUpset => 2,
                eBidStatus.PlayerRejectedRetiringSoon => 3,
                _ => 0,
            }
        );

    /// <summary>The clubs agree, but the user's player stays.</summary>
    public static void TransferBidAcceptedManagedPlayerRejected(TransferBid bid) =>
        Send(
            MessageID.Transfer_Bid_Accepted_Managed_Player_Rejected,
            News(bid, bid.ClubBidToId, bid.ClubBidToId),
            bid.Processed switch
            {
                eBidStatus.RejectedHappyAtClub => 9,
                eBidStatus.RejectedClubRating => 1,
                eBidStatus.PlayerRejectedRetiringSoon => 3,
                eBidStatus.PlayerRejectedSeeingOutCareer => 5,
                eBidStatus.PlayerRejectedSquadStatus => 2,
                eBidStatus.PlayerRejectedHotProspect => 4,
                eBidStatus.PlayerRejectedLoyalToClub => 6,
                eBidStatus.PlayerRejectedFeelsPressure => 7,
                eBidStatus.PlayerRejectedLeavingAsFreeAgent => 8,
                eBidStatus.PlayerRejectedAmbitious => 10,
                _ => 0,
            }
        );

    public static void TransferBidWithdrawn(TransferBid bid, bool isManagedClub) =>
        Send(MessageID.Transfer_Bid_Withdrawn, OfOneClub(bid), isManagedClub ? 3 : -1);

    /// <summary>
    /// Reports that a bid was withdrawn because it was not answered. If it is the second club to do so, another text is used.
    /// </summary>
    public static void TransferBidWithdrawn(TransferBid bid, eBidStatus bidStatus) =>
        Send(MessageID.Transfer_Bid_Withdrawn, OfOneClub(bid), Messages.BidWithdrawnMessageAlreadySent(bid.PlayerId) ? -1 : 4);

    private static PlayerMessage OfOneClub(TransferBid bid) => News(bid, bid.ClubBidFromId, -1);
}
