namespace Zor.World;

/// <remarks>Transfers of the user's club.</remarks>
public partial class TransfersController
{
    private const int DaysOfNotice = 7;

    /// <summary>Plans a transfer for the next window. If it is a purchase of the user's, his club must already have the money.</summary>
    public void CreatePendingTransfer(TransferBid transfer, bool sendMessage)
    {
        if (transfer.IsManagedClubBidFrom)
        {
            if (!transfer.ManagedClubBalanceSufficient)
            {
                MessageManager.TransferFailedLackOfFunds(transfer);
                return;
            }
            var reminder = transfer.Date.AddDays(-DaysOfNotice);
            // A player who comes sooner needs no reminder beside the letter of today.
            if (reminder > Game.GetInstance().CurrentDate)
                Game.GetInstance()
                    .ScheduleMessage(
                        [Constants.CONST_MESSAGE_TYPE_INCOMING_PENDING_TRANSFER_REMINDER, transfer.PlayerId, transfer.Date],
                        reminder
                    );
            MessageManager.IncomingPendingTransferCreated(transfer);
        }
        if (transfer.IsManagedClubBidTo || sendMessage)
            MessageManager.OutgoingPendingTransferCreated(transfer);
        PendingTransferList.Add(transfer, transfer.ContractInfo!);
    }

    public void CreatePendingTransfer(TransferBase transfer, ContractInfo contract) => PendingTransferList.Add(transfer, contract);

    /// <summary>
    /// Offers a contract from the user: to a player for whom the clubs have agreed, to one of his own, or to one without a club.
    /// </summary>
    public TransferBid ConfirmContractOffer(Negotiation negotiation)
    {
        short user = Game.GetCurrentUserClubID();
        var bid = TransferBidManager.UnprocessedBid(negotiation.PlayerID, user);
        if (bid == null)
        {
            bid = new TransferBid
            {
                Type = eType.NewContract,
                ClubBidFromId = user,
                PlayerId = negotiation.PlayerID,
                Date = Game.GetInstance().CurrentDate,
                Processed = eBidStatus.Accepted,
            };
            bid.SetContractNegotiationType();
            TransferBidManager.AddBid(bid);
        }
        bid.ContractInfo ??= new ContractInfo();
        bid.ContractInfo.AddNegotiation(negotiation);
        bid.Processed = eBidStatus.Accepted;
        MessageManager.TransferContractReceived(bid);
        return bid;
    }

    /// <summary>Buys a player after a loan for which a price was agreed.</summary>
    public void CreateLoanToBuyTransfer(TransferBase transferBase)
    {
        new TransferBid().CreateLoanToBuyTransfer(transferBase);
        LoanManager.RemovePlayerFromLoanList(transferBase.PlayerId);
    }

    /// <summary>Draws the contract of a player whom the user signs for credits: the longest that he may have.</summary>
    public static PlayerContract DrawContractForCredits(PlayerData player)
    {
        var contract = new PlayerContract(player, Game.CurrentUserClubData!);
        contract.SetExpiryDate(PlayerContract.MaximumOfferLength(player.Age));
        return contract;
    }

    /// <summary>Signs a player for credits. The user's club pays nothing, and the selling club gets the player's value.</summary>
    public void BoughtPlayerWithCoins(PlayerData playerData)
    {
        var user = Game.CurrentUserClubData!;
        var contract = DrawContractForCredits(playerData);
        var terms = new ContractInfo
        {
            Wage = contract.Wage,
            ExpiryDate = contract.ExpiryDate,
            SquadStatus = PlayerSquad.SquadStatusManager.GetProjectedSquadStatusWithinClubForNewPlayer(playerData.ClubId, playerData),
        };
        var deal = new TransferPlayer(
            new TransferBase
            {
                Type = eType.Transfer,
                PlayerId = playerData.Id,
                ClubBidFromId = user.ID,
                ClubBidToId = playerData.ClubId,
            },
            terms
        );
        if (deal.ClubBidToId > 0)
        {
            deal.Amount = playerData.Value;
            // The user's club first gets the same amount, since the transfer itself takes it again.
            user.SoldPlayer(deal);
        }
        playerData.RGYBCode = user.RGYBCode;
        deal.CompleteDeal(true);
        if (playerData.StatusInfo is { } status)
            status.IsInstantPurchase = true;
        TransferBidManager.RemoveBidFromClub(user.ID, playerData.Id);
        TransferBidManager.RejectAllBidsForPlayer(playerData.Id, eBidStatus.ClubRejectedHadBetterOffer);
        // He may have agreed to go elsewhere in the next transfer window, or to come here then.
        PendingTransferList.RemovePendingTransfer(playerData);
        playerData.RemoveFromShortList();
    }
}
