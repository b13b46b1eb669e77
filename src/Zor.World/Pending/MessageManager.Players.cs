/*
 * Notes events in the lives of players, from injuries and contracts to bids and retirement. The
 * public methods take a player's id, or a bid that holds one, turn it into a name through Name and
 * pass the sentence to Note.
 */
namespace Zor.World;

public static partial class MessageManager
{
    public static void PlayerRetired(int playerId, short clubId) => Note($"{Name(playerId)} retires");

    public static void PlayerLeavesFreeAgent(int playerId) => Note($"{Name(playerId)} of the shortlist is a free agent");

    public static void PlayerReleased(int playerId) => Note($"{Name(playerId)} was released");

    public static void PlayerLongTermInjured(int playerId, int days, int injuryId) => Note($"{Name(playerId)} is out for {days} days");

    public static void PlayerInjuredFromTraining(int playerId, int days, int injuryId) => Note($"{Name(playerId)} was hurt in training and is out for {days} days");

    public static void ChairmanSignsPlayer(int playerId) => Note($"The chairman signs {Name(playerId)}");

    public static void TransferCausedLineupChange(int playerId) => Note($"{Name(playerId)} left the line-up");

    public static void TransferRenewedContractAccepted(TransferBid bid) => Note($"{Name(bid.PlayerId)} signs a new contract");

    /// <summary>
    /// A bid without club data is still noted, only with nothing before "bids".
    /// </summary>
    public static void TransferBidReceived(TransferBid bid) => Note($"{bid.ClubBidFromData?.Name} bids {bid.Amount} for {Name(bid.PlayerId)}");

    public static void TransferShortlistBidRejected(TransferBid bid) => Note($"A bid for {Name(bid.PlayerId)} of the shortlist was refused");

    public static void UnmanagedTransferBidRejected(TransferBid bid) => Note($"A bid for {Name(bid.PlayerId)} was refused");

    /// <summary>
    /// Names uses this for whole lists too. The result is read without a check for null, so the
    /// player's data must still be there when the note is written.
    /// </summary>
    private static string Name(int playerId) => Game.playerData(playerId).Name;
}
