namespace Zor.World;

/// <remarks>The state of a bid.</remarks>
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

    /// <summary>
    /// Whether the club's chairman can still accept the bid after it was rejected. He cannot if the player himself has refused.
    /// </summary>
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

    /// <summary>
    /// Whether the player is still where he was when the bid was made: with a new contract at the club that offers it, otherwise at the club
    /// that sells him.
    /// </summary>
    public bool StillStands =>
        !playerData.IsRetired && (Type == eType.NewContract ? playerData.ParentClubId == ClubBidFromId : playerData.ClubId == ClubBidToId);

    /// <summary>Whether this is a new contract that a club offers to its own player.</summary>
    public bool IsContractOffer => Amount == 0 && ClubBidToId == 0 && ClubBidFromId == playerData.ClubId;

    /// <summary>Whether the player has signed a new contract with his own club.</summary>
    public bool IsRenewal => Type == eType.NewContract && Processed is eBidStatus.Accepted or eBidStatus.AcceptedFinalised;

    /// <summary>
    /// Whether the bid comes from another club. A new contract offered by his own club does not keep other clubs from bidding.
    /// </summary>
    public bool IsFromAnotherClub => Type != eType.NewContract;

    public bool HasContractBeenOffered => ContractInfo is { Wage: > 0 };

    public bool IsUnattachedPlayer => Type is eType.Respawn or eType.FreeAgent;

    public bool ManagedClubBalanceSufficient =>
        Game.CurrentUserClub is { } user && user.CanPay((double)Amount + (ContractInfo?.SigningFee ?? 0));

    /// <summary>Whether this is a bid for the player that is still open.</summary>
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

    /// <summary>Whether the bid lapses this morning unless the user answers it before.</summary>
    public bool IsLastDayToAnswer =>
        IsManagedClubBidTo && Processed == eBidStatus.Unprocessed && EndsThisMorning(Date + TransferBidManager.BidResponseDeadline);

    /// <summary>Whether the player has waited in vain for a contract since his club agreed to sell him.</summary>
    public bool HasWaitedTooLong =>
        ContractInfo is { NegotiationCount: 0 } && Game.GetInstance().CurrentDate.Date >= Date.Date.AddDays(TookTooLongDays);

    /// <summary>Whether the player whom the user wants to buy gives up this morning unless he is offered a contract before.</summary>
    public bool IsLastDayToOffer =>
        IsManagedClubBidFrom
        && Processed == eBidStatus.Accepted
        && StillStands
        && HasWaitedTooLong
        && Game.GetInstance().CurrentDate.Hour == Training.HourOfDay;

    public bool IsWaitingContractFromClub(short clubId) =>
        Processed == eBidStatus.PlayerRejectedContract || Processed == eBidStatus.Accepted && ClubBidFromId == clubId;

    public bool IsBidFromClubForPlayer(short clubId, int playerId) => ClubBidFromId == clubId && PlayerId == playerId;
}
