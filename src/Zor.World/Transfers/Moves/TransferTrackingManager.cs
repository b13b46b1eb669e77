namespace Zor.World;

/// <summary>Informs the user about transfers, with one method for each event.</summary>
public static class TransferTrackingManager
{
    public static void TransferBidSent(TransferBid bid, int stringToUse) => MessageManager.TransferBidSent(bid, stringToUse);

    public static void TransferBidReceived(TransferBid bid) => MessageManager.TransferBidRecieved(bid, 1);

    public static void TransferBidAccepted(TransferBid bid) => MessageManager.TransferBidAccepted(bid);

    public static void TransferBidRejected(TransferBid bid) => MessageManager.TransferBidRejected(bid);

    public static void TransferBidAcceptedPlayerRejected(TransferBid bid) => MessageManager.TransferBidAcceptedPlayerRejected(bid);

    public static void TransferBidAcceptedManagedPlayerRejected(TransferBid bid) =>
        MessageManager.TransferBidAcceptedManagedPlayerRejected(bid);

    public static void TransferBidWithdrawn(TransferBid bid, eBidStatus bidStatus) => MessageManager.TransferBidWithdrawn(bid, bidStatus);

    public static void TransferBidWithdrawn(TransferBid bid, bool isManagedClub) => MessageManager.TransferBidWithdrawn(bid, isManagedClub);

    public static void TransferContractReceived(TransferBid bid) => MessageManager.TransferContractReceived(bid);

    public static void TransferContractNegotiations(int playerId, TransferBid bid) =>
        MessageManager.TransferContractNegotiations(playerId, bid);

    public static void TransferContractAccepted(TransferBid bid) => MessageManager.TransferContractAccepted(bid);

    public static void TransferContractRejected(TransferBid bid, int demandedWages, eContractRejectReason reason, short preferredClub) =>
        MessageManager.TransferContractRejected(bid, demandedWages, reason, preferredClub);

    public static void TransferContractWithdrawn(TransferBid bid) => MessageManager.TransferContractWithdrawn(bid);

    public static void TransferContractCancelled(TransferBid bid) => MessageManager.TransferContractCancelled(bid);

    public static void TransferRenewedContractWithdrawn(TransferBid bid) => MessageManager.TransferRenewedContractWithdrawn(bid);

    public static void TransferRenewedContractFailedFunds(TransferBid bid) => MessageManager.TransferRenewedContractFailedFunds(bid);

    public static void TransferFailedLackOfFunds(TransferBid bid) => MessageManager.TransferFailedLackOfFunds(bid);

    public static void TransferShortlistBidRecieved(TransferBid bid) => MessageManager.TransferShortlistBidReceived(bid);

    public static void TransferShortlistBidRejected(TransferBid bid) => MessageManager.TransferShortlistBidRejected(bid);

    public static void TransferShortlistBidCompleted(TransferBid bid) => MessageManager.TransferShortlistBidCompleted(bid);

    public static void TransferShortlistBidCancelled(TransferBid bid) => MessageManager.TransferShortlistBidCancelled(bid);

    public static void UnmanagedTransferBidPlaced(TransferBid bid) => MessageManager.UnmanagedTransferBidPlaced(bid);

    public static void UnmanagedTransferBidRejected(TransferBid bid) => MessageManager.UnmanagedTransferBidRejected(bid);

    public static void UnmanagedTransferCompleted(TransferBid bid) => MessageManager.UnmanagedTransferCompleted(bid);

    public static void UnmanagedTransferCancelled(TransferBid bid) => MessageManager.UnmanagedTransferCancelled(bid);

    public static void IncomingPendingTransferCreated(TransferBase transfer) => MessageManager.IncomingPendingTransferCreated(transfer);

    public static void OutgoingPendingTransferCreated(TransferBase transfer) => MessageManager.OutgoingPendingTransferCreated(transfer);

    public static void PlayerReleased(int playerId) => MessageManager.PlayerReleased(playerId);
}
