namespace Zor.World;

/// <remarks>Deals of the user's club.</remarks>
public partial class TransfersController
{
    private const int DaysOfNotice = 7;

    /// <summary>A deal that waits for the next window. The user's club must be able to pay it now.</summary>
    public void CreatePendingTransfer(TransferBid transfer, bool sendMessage)
    {
        if (transfer.IsManagedClubBidFrom)
        {
            if (Game.CurrentUserClub!.Balance - ((long)transfer.Amount + transfer.ContractInfo!.SigningFee) < 0)
            {
                MessageManager.TransferFailedLackOfFunds(transfer);
                return;
            }
            Game.GetInstance()
                .ScheduleMessage(
                    [Constants.CONST_MESSAGE_TYPE_INCOMING_PENDING_TRANSFER_REMINDER, transfer.PlayerId, transfer.Date],
                    transfer.Date.AddDays(-DaysOfNotice)
                );
            MessageManager.IncomingPendingTransferCreated(transfer);
        }
        if (transfer.IsManagedClubBidTo || sendMessage)
            MessageManager.OutgoingPendingTransferCreated(transfer);
        PendingTransferList.Add(transfer, transfer.ContractInfo!);
    }

    public void CreatePendingTransfer(TransferBase transfer, ContractInfo contract) => PendingTransferList.Add(transfer, contract);

    /// <summary>The user offers a contract: to a player whom his club may buy, to his own or to one without a club.</summary>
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

    /// <summary>The end of a loan with an agreed price: the player stays.</summary>
    public void CreateLoanToBuyTransfer(TransferBase transferBase)
    {
        new TransferBid().CreateLoanToBuyTransfer(transferBase);
        LoanManager.RemovePlayerFromLoanList(transferBase.PlayerId);
    }

    /// <summary>The user pays with credits: his club's money stays as it is, and the player's club gets what he is worth.</summary>
    public void BoughtPlayerWithCoins(PlayerData playerData)
    {
        var user = Game.CurrentUserClubData!;
        var contract = new PlayerContract(playerData, user);
        contract.SetExpiryDate(PlayerContract.MaximumOfferLength(playerData.Age));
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
            // Signing him takes the same sum again.
            user.SoldPlayer(deal);
        }
        playerData.RGYBCode = user.RGYBCode;
        deal.CompleteDeal(true);
        if (playerData.StatusInfo is { } status)
            status.IsInstantPurchase = true;
        TransferBidManager.RemoveBidFromClub(user.ID, playerData.Id);
        TransferBidManager.RejectAllBidsForPlayer(playerData.Id, eBidStatus.ClubRejectedHadBetterOffer);
        playerData.RemoveFromShortList();
    }
}
