namespace Zor.World;

/// <remarks>How far the bid has come.</remarks>
public partial class TransferBid
{
    public bool HasClubOfferBeenAccepted =>
        Processed
            is eBidStatus.Accepted
                or eBidStatus.AcceptedFinalised
                or eBidStatus.AcceptedTransferSoon
                or eBidStatus.AcceptedTransferNow
                or eBidStatus.RejectedHappyAtClub
                or eBidStatus.PlayerRejectedContract
                or eBidStatus.PlayerRejectedLoyalToClub;

    /// <summary>Whether the chairman could still say yes.</summary>
    public bool CanRevoke =>
        Processed
            is not (
                eBidStatus.RejectedHappyAtClub
                or eBidStatus.RejectedClubRating
                or eBidStatus.RejectedMoveCountry
                or eBidStatus.PlayerRejectedClubRecentResults
                or eBidStatus.ClubRejectedHadBetterOffer
                or eBidStatus.PlayerRejectedUpset
            );

    public bool IsCancelled => Processed == eBidStatus.BidCancelled;

    /// <summary>A club renews the contract of its own player.</summary>
    public bool IsContractOffer => Amount == 0 && ClubBidToId == 0 && ClubBidFromId == playerData.ClubId;

    /// <summary>Whether somebody wants to have him. The contract that his own club offers him is no bid, and keeps no other away.</summary>
    public bool IsFromAnotherClub => Type != eType.NewContract;

    public bool HasContractBeenOffered => ContractInfo is { Wage: > 0 };

    public bool IsUnattachedPlayer => Type is eType.Respawn or eType.FreeAgent;

    public bool ManagedClubBalanceSufficient =>
        Game.CurrentUserClub is { } user && Math.Round(user.Balance) - ((double)Amount + (ContractInfo?.SigningFee ?? 0)) >= 0;

    /// <summary>Whether it can still lead somewhere.</summary>
    public bool IsUnprocessedBidForPlayer(int playerId) =>
        PlayerId == playerId
        && Processed switch
        {
            eBidStatus.Unprocessed
            or eBidStatus.Accepted
            or eBidStatus.AcceptedTransferSoon
            or eBidStatus.AcceptedTransferNow
            or eBidStatus.UnmanagedConsidering => true,
            eBidStatus.PlayerRejectedContract => ContractInfo is { DemandedWages: not 0 },
            eBidStatus.ClubRejectedBidTooLow => SuggestedAmount != 0,
            _ => false,
        };

    public bool IsImminentTransferBidForPlayer(int playerId) =>
        PlayerId == playerId && Processed is eBidStatus.AcceptedTransferSoon or eBidStatus.AcceptedTransferNow;

    public bool IsFailedBidForPlayerFromClub(int playerId, short clubId) =>
        IsBidFromClubForPlayer(clubId, playerId) && Processed >= eBidStatus.ClubRejectedImportantPlayer;

    public bool IsUnprocessedBidForPlayerFromClub(short clubId) =>
        ClubBidFromId == clubId && Processed is eBidStatus.Unprocessed or eBidStatus.Accepted;

    public bool IsUnprocessedBidForPlayerFromClub(int playerId, short clubId) =>
        ClubBidFromId == clubId && IsUnprocessedBidForPlayer(playerId);

    public bool IsUnprocessedBidToClub(short clubId) => ClubBidToId == clubId && Processed == eBidStatus.Unprocessed;

    public bool IsWaitingContractFromClub(short clubId) =>
        Processed == eBidStatus.PlayerRejectedContract || Processed == eBidStatus.Accepted && ClubBidFromId == clubId;

    public bool IsBidFromClubForPlayer(short clubId, int playerId) => ClubBidFromId == clubId && PlayerId == playerId;
}
