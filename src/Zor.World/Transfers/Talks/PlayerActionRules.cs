namespace Zor.World;

/// <summary>Decides which actions the user has for a player, by the player's club, and by bids, lists and loans.</summary>
public static class PlayerActionRules
{
    private static TransfersController Market => TransfersController.GetInstance();

    private static TransferBidManager Bids => Market.TransferBidManager;

    public static HashSet<PlayerActions> Of(PlayerData player)
    {
        var shown = new HashSet<PlayerActions>();
        if (player.IsRetired)
            return shown;
        if (Shell.Mode != GameMode.Club || Game.CurrentUserClub is not { } user)
            shown.Add(Shortlist(player));
        else if (player.ClubId == user.ClubID)
            OfOwn(player, user, shown);
        else if (player.HasClub)
            OfOtherClub(player, user, shown);
        else
            OfFreeAgent(player, shown);
        if (
            Game.GetInstance().CurrentManagedInternationalTeam is { } country
            && player.CountryDataID == country.AssociationID
            && !country.Squad.players.Contains(player.Id)
        )
            shown.Add(PlayerActions.InternationalCallUp);
        return shown;
    }

    /// <summary>
    /// Whether the user can talk to a player about a contract: to his own who neither leaves nor retires, to one without a club, and to one
    /// on whose price the clubs have agreed.
    /// </summary>
    public static bool CanTalk(PlayerData player) =>
        !player.IsRetired
        && (
            player.IsOwnedByManagedClub ? !player.SignsNowhere && !IsLeaving(player)
            : player.HasClub
                ? Bids.UnprocessedBid(player.Id, Game.GetCurrentUserClubID())
                    is { Processed: eBidStatus.Accepted or eBidStatus.PlayerRejectedContract, StillStands: true }
            : Game.CurrentUserClub != null
        );

    private static bool IsLeaving(PlayerData player) =>
        Bids.HasUnprocessedBid(player.Id)
            ? Bids.BidStatusForPlayer(player.Id) == eBidStatus.Accepted
            : Market.GetPendingTransfer(player.Id) != null;

    private static void OfOwn(PlayerData player, ManagedClub user, HashSet<PlayerActions> shown)
    {
        shown.Add(player.IsFirstTeam ? PlayerActions.MoveToReserve : PlayerActions.MoveToFirst);
        if (player.IsOnLoan)
        {
            OfLoan(player, user, shown);
            return;
        }
        var bids = Bids.UnprocessedBidForPlayer(player.Id);
        shown.Add(player.IsTransferListed ? PlayerActions.RemoveFromTransferList : PlayerActions.AddToTransferList);
        shown.Add(player.IsOnLoanList ? PlayerActions.RemoveFromLoanList : PlayerActions.AddToLoanList);
        shown.Add(PlayerActions.ReleasePlayer);
        bool isOffered = Bids.UnprocessedBid(player.Id, user.ClubID) is { Processed: not eBidStatus.PlayerRejectedContract };
        shown.Add(isOffered ? PlayerActions.WithdrawContract : PlayerActions.OfferNewContract);
        bool isLeaving = IsLeaving(player);
        if (isLeaving)
            shown.ExceptWith([PlayerActions.OfferNewContract, PlayerActions.ReleasePlayer]);
        bool isWanted =
            bids.Count > 0
                ? bids.Exists(bid =>
                    bid is { Type: eType.Transfer, Processed: not (eBidStatus.ClubRejectedBidTooLow or eBidStatus.Accepted) }
                )
                : !isLeaving && Market.LoanManager.LoanBidToClubForPlayer(user.ClubID, player.Id) != null;
        if (isWanted)
            shown.Add(PlayerActions.RespondToBid);
    }

    private static void OfOtherClub(PlayerData player, ManagedClub user, HashSet<PlayerActions> shown)
    {
        if (player.IsOnLoan)
        {
            OfLoan(player, user, shown);
            return;
        }
        bool hasLoanBid = Market.LoanManager.HasMadeLoanBid(player.Id, user.ClubID);
        bool hasBid = Bids.HasUnprocessedBidFromClub(player.Id, user.ClubID);
        shown.Add(hasLoanBid || hasBid ? PlayerActions.WithdrawBid : PlayerActions.MakeLoanBid);
        shown.Add(Shortlist(player));
        // Here the clubs have agreed, and the user can talk to the player. He does not see other clubs' talks with him.
        if (Bids.UnprocessedBid(player.Id, user.ClubID) is { Processed: eBidStatus.Accepted or eBidStatus.PlayerRejectedContract } agreed)
        {
            // Whoever has refused an offer waits for a better one, unless he has moved since.
            if (agreed.StillStands && (agreed.Processed == eBidStatus.PlayerRejectedContract || !agreed.HasContractBeenOffered))
                shown.Add(PlayerActions.MakeContractOffer);
        }
        else if (!hasBid)
        {
            shown.Add(PlayerActions.MakeTransferBid);
        }
        if (Market.GetPendingTransfer(player.Id) != null)
            shown.ExceptWith([PlayerActions.MakeLoanBid, PlayerActions.MakeTransferBid]);
    }

    private static void OfFreeAgent(PlayerData player, HashSet<PlayerActions> shown)
    {
        shown.Add(Shortlist(player));
        var bids = Bids.UnprocessedBidForPlayer(player.Id);
        if (bids.TrueForAll(bid => bid.Processed == eBidStatus.PlayerRejectedContract))
            shown.Add(PlayerActions.MakeContractOffer);
        else if (bids.Exists(bid => bid is { Type: eType.FreeAgent, Processed: not eBidStatus.PlayerRejectedContract }))
            shown.Add(PlayerActions.WithdrawContract);
    }

    private static void OfLoan(PlayerData player, ManagedClub user, HashSet<PlayerActions> shown)
    {
        if (player.ParentClubId == user.ClubID)
            shown.UnionWith([PlayerActions.RecallFromLoan, PlayerActions.OfferNewContract]);
        else if (player.ClubId == user.ClubID)
            shown.Add(PlayerActions.TerminateLoan);
    }

    private static PlayerActions Shortlist(PlayerData player) =>
        player.IsOnShortList ? PlayerActions.RemoveFromShortlist : PlayerActions.AddToShortlist;
}
