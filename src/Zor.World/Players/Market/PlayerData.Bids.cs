namespace Zor.World;

public partial class PlayerData
{
    private const int StarRating = 89;

    /// <summary>Whether the user may bid for him. If not, the user sees each reason.</summary>
    public bool PlayerBidAllowed(bool ignoreTransferBan)
    {
        if (Game.CurrentUserClub is not { } club)
            return Refuse(Translation.GetText("you-are-currently-unemployed"));
        var bids = Market.TransferBidManager;
        bool allowed = true;
        if (bids.UnprocessedBid(Id, club.ClubID) is { Processed: not eBidStatus.ClubRejectedBidTooLow })
            allowed = Refuse(Translation.GetText("transfer-bid-already-being-considered"));
        if (!ignoreTransferBan && IsTransferBanned)
            allowed = Refuse(Translation.GetText("transfer-unmanaged-player-transfer-banned"));
        if (bids.HasImminentTransferBid(Id))
            allowed = Refuse(Translation.GetText("player-in-talks-with-other-club"));
        if (Market.ClubSquadCapReached(club.ClubID))
            allowed = Refuse(Translation.GetText("squad-cap-reached"));
        return allowed;
    }

    /// <summary>Handles another club's bid for one of the user's players. All other clubs that want him join and raise the price.</summary>
    public void BidForManagedPlayerReceived(TransferBid bid)
    {
        setLastBidDate(Game.GetInstance().CurrentDate);
        var bids = Market.TransferBidManager;
        var auction = Market.PlayerAuction;
        auction.CreateInterestedUnmanagedClubsForPlayer(this);
        // The auction also contains copies of earlier bids.
        bids.AddBids(auction.Bids.FindAll(other => !bids.HasUnprocessedBidFromClub(Id, other.ClubBidFromId)));
        foreach (var other in auction.Bids)
            if (
                other.Amount >= bid.Amount
                && other.Amount + TransfersController.RoundedBidSteps(other.Amount, 1) is var better
                && bid.ClubBidFromData!.CanPay(this, better)
            )
                bid.Amount = better;
        TransferTrackingManager.TransferBidReceived(bid);
    }

    /// <summary>Informs the user of refused bids for stars and for players on his shortlist.</summary>
    public void SendRejectTransferBidMessage(TransferBid bid)
    {
        if (IsOnShortList)
            TransferTrackingManager.TransferShortlistBidRejected(bid);
        if (RatingQuick > StarRating)
            TransferTrackingManager.UnmanagedTransferBidRejected(bid);
    }

    /// <summary>
    /// He signs the new contract that the user has offered. It also sets his squad status, unless he is on loan elsewhere.
    /// </summary>
    public void AcceptContractOffer(TransferBid bid)
    {
        Contract.CreateNew(bid.ContractInfo!);
        // The contract is dated today, since the talks may have begun weeks ago.
        bid.Date = Game.GetInstance().CurrentDate;
        if (IsAtUserClub)
            SetSquadStatus(bid.ContractInfo!.SquadStatus);
        ChangeMorale(3);
        MessageManager.TransferRenewedContractAccepted(bid);
        PlayerConcernsScheduler.Instance.ForceConcernCheckForClubs(ConcernType.ContractWage, [Game.GetCurrentUserClubID()]);
        Game.CurrentUserClub?.PayPlayerSigninFee(bid.ContractInfo!.SigningFee);
        Game.GetInstance().eventSystemController.EndContractQuestions(Id);
    }

    private static bool Refuse(string reason)
    {
        Helpers.ShowToast(Written.Sentences(Translation.GetText("transfer-bid-not-allowed"), reason), ToastKind.Bad);
        return false;
    }
}
