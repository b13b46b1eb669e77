/*
 * Passes market events on to the methods of the same names in MessageManager. It adds no condition
 * of its own, so whether a message goes out is settled by the caller and there.
 */
namespace Zor.World;

/// <summary>Tells the user what happens on the market.</summary>
[Pending("Messages of the transfer market: only those about releases and refused bids are told.")]
public static class TransferTrackingManager
{
    public static void PlayerReleased(int playerId) => MessageManager.PlayerReleased(playerId);

    public static void TransferBidReceived(TransferBid bid) => MessageManager.TransferBidReceived(bid);

    public static void TransferShortlistBidRejected(TransferBid bid) => MessageManager.TransferShortlistBidRejected(bid);

    public static void UnmanagedTransferBidRejected(TransferBid bid) => MessageManager.UnmanagedTransferBidRejected(bid);
}
